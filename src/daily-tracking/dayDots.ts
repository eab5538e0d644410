import type { DayDot } from '@/design-system/calendar/CalendarDay';
import type { ColorToken } from '@/design-system/colors/colorTable';
import type { DailyStats } from '@/daily-stats/dailyStats';

/** The kinds of entries that a day can have, in the order of their dots. */
export const dotKinds = [
  { key: 'photos', color: '$iconSuccessLight' },
  { key: 'moods', color: '$iconMajor' },
  { key: 'skin_ratings', color: '$iconDefault' },
  { key: 'products', color: '$iconPrimary' },
  { key: 'notes', color: '$iconGeneral' },
] as const satisfies readonly { key: keyof DailyStats; color: ColorToken }[];

export type DotKind = (typeof dotKinds)[number]['key'];

/**
 * A dot for each kind of entry that a day has; days without any are left out. Days with the same kinds share one
 * array, so that the calendar's memoised cells don't re-render.
 */
export function dotsOf(
  days: Readonly<Record<string, DailyStats>>,
  labels: Readonly<Record<DotKind, string>>,
): Record<string, DayDot[]> {
  const lists = new Map<string, DayDot[]>();
  const marked: Record<string, DayDot[]> = {};
  for (const [day, stats] of Object.entries(days)) {
    const present = dotKinds.filter(({ key }) => Number(stats[key]) > 0);
    if (present.length === 0) continue;
    const name = present.map(({ key }) => key).join();
    const dots = lists.get(name) ?? present.map((kind) => ({ ...kind, label: labels[kind.key] }));
    lists.set(name, dots);
    marked[day] = dots;
  }
  return marked;
}
