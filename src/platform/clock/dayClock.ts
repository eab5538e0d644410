import dayjs from 'dayjs';

const eveningBegins = 18;
const second = 1000;
const minute = 60 * second;

/** The morning half of the day lasts until 18:00 local time. */
export const is_am = (now = new Date()) => now.getHours() < eveningBegins;

/** The local date "YYYY-MM-DD" of a moment, now without one; a text that is a date already stays that day. */
export const localDate = (moment?: Date | string | number) => dayjs(moment).format('YYYY-MM-DD');

/** Milliseconds until a screen checks the date again; fewer towards midnight. */
export function nextDateCheck(now: Date): number {
  const midnight = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1).getTime();
  const left = midnight - now.getTime();
  const hour = now.getHours();
  if (hour < 22) return 30 * minute;
  if (hour === 22) return 5 * minute;
  if (left < 30 * second) return left + 100;
  if (left <= 30 * second) return second;
  if (left <= 5 * minute) return 10 * second;
  return minute;
}
