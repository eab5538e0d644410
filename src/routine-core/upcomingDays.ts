import type { ProductSchedule } from '@/server-access/endpoints/routines';
import { dayOf, isoWeekday } from '@/platform/clock/calendarDays';

import { calculateApplicationDays } from './applicationDays';

/** The next days on which a product is used, counted from today as 1. */
export function upcomingDays(schedule: ProductSchedule | null | undefined, today: string): number[] {
  const first = schedule?.freq === 'week_day' ? isoWeekday(dayOf(today)) : 1;
  return calculateApplicationDays(first, 24, schedule, `${today.slice(0, 8)}01`).map(
    (day) => day - first + 1,
  );
}
