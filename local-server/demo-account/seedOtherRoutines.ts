import type { ProductSchedule } from '@/server-access/endpoints/routines';

import { dateOf, type AccountWriter } from './accountWriter';
import { scheduleFor } from './demoRoutine';
import type { ProductChoice } from './productChoice';

/** The routine of the acne program in its older format, whose products the user still has to take over. */
export function seedProgramRoutine({ create, at, day }: AccountWriter, choose: ProductChoice) {
  const kinds = ['face wash', 'treatment', 'moisturizing lotion', 'day cream spf'];
  at(day(170), () =>
    create('user-routines', {
      routineName: 'Acne program',
      creation_date: dateOf(day(170)),
      emoji: '🎓',
      routine_order: ['cleanser', 'serum', 'moisturizer', 'sunscreen'],
      products: kinds.flatMap((kind) => choose(kind).slice(0, 1)),
    }),
  );
}

/** A routine with two serums that take turns, a scanned product, and a product without a schedule. */
export function seedWeekendRoutine({ store, owner, create, at, day }: AccountWriter, choose: ProductChoice) {
  const start = day(16, 20);
  at(start, () => {
    const routine = create('user-routines', {
      routineName: 'Weekends in the mountains',
      creation_date: dateOf(start),
      emoji: '🏔',
    });
    const add = (product: number | undefined, schedule: ProductSchedule | null, is_scan = false) =>
      product &&
      create('user-routines-products', {
        routine,
        routine_id: routine,
        [is_scan ? 'product_scan' : 'product']: product,
        [is_scan ? 'product_scan_id' : 'product_id']: product,
        is_scan,
        schedule: schedule && { ...schedule, first_day: dateOf(start) },
        tracking_props: schedule?.tracking_props,
      });

    add(choose('micellar water')[0], scheduleFor('micellar water', { am: true, pm: true }));
    const [soothing, another] = choose('serum', 'Centella Asiatica');
    const main = add(soothing, scheduleFor('serum', { pm: true }));
    if (main) {
      const turns = { freq: 'rotation' as const, isRotationProduct: true, interval: 2 };
      add(another, scheduleFor('serum', { ...turns, rotation_products: [main] }));
    }
    const everySecond = { pm: true, freq: 'interval' as const, interval: 2, interval_unit: 'day' as const };
    const scan = store.findOwn('product-scans', owner);
    add(scan?.id, scheduleFor('face balm and butter', everySecond), true);
    add(choose('lip care')[0], null);
  });
}
