/** The sum of "m:ss" texts in the same form; unreadable entries count nothing. */
export function calculateTotalDuration(durations?: readonly unknown[] | null): string {
  let total = 0;
  for (const duration of durations ?? []) {
    if (typeof duration !== 'string' || !duration.includes(':')) continue;
    const [minutes, seconds] = duration.split(':').map(Number);
    const length = (minutes ?? NaN) * 60 + (seconds ?? NaN);
    if (!Number.isNaN(length)) total += length;
  }
  return `${Math.floor(total / 60)}:${String(total % 60).padStart(2, '0')}`;
}

export const wait = (milliseconds: number): Promise<'yey'> =>
  new Promise((resolve) => setTimeout(() => resolve('yey'), milliseconds));
