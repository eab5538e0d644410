/**
 * Calendar days as whole numbers, counted from 1 January 1970. Unlike moments they are all of the same length:
 * neither summer time nor another time zone can move or lose one.
 */
export type Day = number;

const millisecondsOfDay = 86_400_000;

/** The day of a date "YYYY-MM-DD"; NaN when the text is no date. */
export const dayOf = (date: string): Day => Date.parse(date.slice(0, 10)) / millisecondsOfDay;

export const dateOf = (day: Day): string => new Date(day * millisecondsOfDay).toISOString().slice(0, 10);

/** The day of the week, from 1 for Monday to 7 for Sunday. */
export const isoWeekday = (day: Day): number => ((((day + 3) % 7) + 7) % 7) + 1;

/** The same day of a later month, or that month's last day. */
export function addMonths(day: Day, months: number): Day {
  const date = new Date(day * millisecondsOfDay);
  const month = date.getUTCMonth() + months;
  const lastOfMonth = Date.UTC(date.getUTCFullYear(), month + 1, 0);
  const sameDay = Date.UTC(date.getUTCFullYear(), month, date.getUTCDate());
  return Math.min(lastOfMonth, sameDay) / millisecondsOfDay;
}

/** Whole months from one day to another, towards zero. */
export function monthsBetween(from: Day, to: Day): number {
  if (to < from) return -monthsBetween(to, from);
  const [start, end] = [new Date(from * millisecondsOfDay), new Date(to * millisecondsOfDay)];
  const months =
    12 * (end.getUTCFullYear() - start.getUTCFullYear()) + end.getUTCMonth() - start.getUTCMonth();
  return addMonths(from, months) > to ? months - 1 : months;
}
