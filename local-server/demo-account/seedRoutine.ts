import { dayOf } from '@/platform/clock/calendarDays';

import { readRow } from '../content/contentStore';
import { dateOf, type AccountWriter } from './accountWriter';
import type { DemoDay } from './demoDays';
import { demoRoutine, usedOn, type DemoStep } from './demoRoutine';
import type { ProductChoice } from './productChoice';

const begins = 91;

/** A product of the routine as the logs name it. */
interface LoggedProduct {
  id: number;
  entry: object;
}

/** The routine that the logs are about. Gives its id. */
export function seedRoutine(account: AccountWriter, choose: ProductChoice, days: readonly DemoDay[]): number {
  const { create, at, day } = account;
  const routine = at(day(begins), () =>
    create('user-routines', {
      routineName: 'My clear skin routine',
      creation_date: dateOf(day(begins)),
      isDefault: true,
      emoji: '🌿',
    }),
  );
  const products = at(day(begins, 9, 10), () => fillRoutine(account, routine, choose));
  account.store.update('user-routines', account.store.find('user-routines', routine)!, {
    product_order: [...products.values()].map(({ id }) => id),
  });
  for (const past of days) logRoutine(account, routine, products, past);
  return routine;
}

function fillRoutine({ store, create, today, day }: AccountWriter, routine: number, choose: ProductChoice) {
  const products = new Map<DemoStep, LoggedProduct>();
  for (const step of demoRoutine(dayOf(dateOf(today)))) {
    const { sub_group } = step;
    const schedule = { ...step.schedule, first_day: dateOf(day(begins)) };
    const [product] = choose(sub_group, step.with);
    if (!product) continue;
    const id = create('user-routines-products', {
      routine,
      routine_id: routine,
      product,
      product_id: product,
      is_scan: false,
      schedule,
      tracking_props: schedule.tracking_props,
    });
    const { name, brand, image_main_link: image } = readRow(store.find('product-filters', product)!);
    const { step: category, sub_step } = schedule;
    products.set(step, {
      id,
      entry: { id, product_id: product, is_scan: false, step: category, sub_step, name, brand, image },
    });
  }
  return products;
}

function logRoutine(
  { create, at }: AccountWriter,
  routine: number,
  products: ReadonlyMap<DemoStep, LoggedProduct>,
  day: DemoDay,
) {
  const used = usedOn(day);
  const listOf = (half: 'am' | 'pm') =>
    Object.fromEntries(
      [...used[half]].flatMap(([step, isUsed]) => {
        const product = products.get(step);
        return product ? [[product.id, isUsed]] : [];
      }),
    );
  const due = [...products].filter(([step]) => used.am.has(step) || used.pm.has(step));
  at(day.start.hour(7).minute(20), () =>
    create('log-tracker-routines', {
      log_date: day.date,
      routine,
      routine_id: routine,
      routine_log: { amList: listOf('am'), pmList: listOf('pm') },
      product_log: due.map(([, { entry }]) => entry),
    }),
  );
}
