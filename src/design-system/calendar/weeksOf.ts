import dayjs from 'dayjs';

/**
 * The weeks that a month ("YYYY-MM") touches, each with its seven days ("YYYY-MM-DD"). They begin on Monday,
 * whatever day the language begins its weeks with.
 */
export function weeksOf(month: string): string[][] {
  const first = dayjs(`${month}-01`);
  const daysBefore = (first.day() + 6) % 7;
  const weeks = Math.ceil((daysBefore + first.daysInMonth()) / 7);
  return Array.from({ length: weeks }, (_, week) =>
    Array.from({ length: 7 }, (__, day) =>
      first.add(week * 7 + day - daysBefore, 'day').format('YYYY-MM-DD'),
    ),
  );
}
