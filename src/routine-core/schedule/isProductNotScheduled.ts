import type { ProductSchedule } from '@/server-access/endpoints/routines';

/** Whether something is still missing before the schedule can name a day. */
export function isProductNotScheduled(schedule: ProductSchedule | null | undefined): boolean {
  switch (schedule?.freq) {
    case 'daily':
    case 'need':
      return false;
    case 'week_day':
      return !schedule.weekDays?.length;
    case 'interval':
      return !schedule.interval || !schedule.interval_unit;
    case 'rotation':
      return !schedule.rotation_products?.length || !schedule.interval;
    default:
      return true;
  }
}

/** Whether the schedule names neither morning nor evening: no checklist would ever have the product. */
export const lacksHalfOfDay = ({ freq, isRotationProduct, am, pm }: ProductSchedule): boolean =>
  freq !== 'need' && !isRotationProduct && !am && !pm;
