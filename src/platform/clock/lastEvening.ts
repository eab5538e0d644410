import { dateOf, dayOf } from './calendarDays';
import { localDate } from './dayClock';

/** The hour until which yesterday's evening can still be finished. */
export const nightEnds = 5;

/** After midnight, the day whose evening can still be finished. */
export function lastEvening(): string | undefined {
  const now = new Date();
  return now.getHours() < nightEnds ? dateOf(dayOf(localDate(now)) - 1) : undefined;
}
