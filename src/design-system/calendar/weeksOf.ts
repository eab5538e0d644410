/**
 * The weeks that a month ("YYYY-MM") touches, each with its seven days ("YYYY-MM-DD"). They begin on Monday,
 * whatever day the language begins its weeks with.
 */
export function weeksOf(month: string): string[][] {
  const [year = 0, number = 0] = month.split('-').map(Number);
  // UTC, which is faster than local time, and right where only whole days are counted.
  const dayAt = (place: number) => new Date(Date.UTC(year, number - 1, place));
  const daysBefore = (dayAt(1).getUTCDay() + 6) % 7;
  const daysInMonth = new Date(Date.UTC(year, number, 0)).getUTCDate();
  const weeks = Math.ceil((daysBefore + daysInMonth) / 7);
  return Array.from({ length: weeks }, (_, week) =>
    Array.from({ length: 7 }, (__, day) =>
      dayAt(week * 7 + day + 1 - daysBefore)
        .toISOString()
        .slice(0, 10),
    ),
  );
}
