/** Where a week stands between the first of some weeks (0) and the last (1); early weeks lie further apart. */
export function weekScale(weeks: readonly number[]): (week: number) => number {
  const logs = weeks.filter((week) => week > 0).map(Math.log10);
  const first = Math.min(...logs);
  const span = Math.max(...logs) - first || 1;
  return (week) => (week > 0 ? (Math.log10(week) - first) / span : 0);
}
