import dayjs from 'dayjs';

/** The age in whole hours and days. Without a time it counts as new, with an unreadable one as old. */
export function isWithinLast24Hours(createdAt?: string | null) {
  const created = dayjs(createdAt);
  const hours = dayjs().diff(created, 'hour');
  return {
    first24h: hours <= 24,
    first48h: hours <= 48,
    first72h: hours <= 72,
    first7d: dayjs().diff(created, 'day') <= 7,
  };
}
