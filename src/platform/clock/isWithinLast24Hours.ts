import dayjs from 'dayjs';

/** How young something is, by whole hours and days; no time at all counts as now, an unreadable one as long ago. */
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
