import type { DayDot } from '@/design-system/calendar/CalendarDay';
import type { ColorToken } from '@/design-system/colors/colorTable';

import type { DailyStats } from './dailyStats';

/** What a day can hold, in the order of its dots. */
export const dotKinds = [
  { key: 'photos', color: '$iconSuccessLight' },
  { key: 'moods', color: '$iconMajor' },
  { key: 'skin_ratings', color: '$iconDefault' },
  { key: 'products', color: '$iconPrimary' },
  { key: 'notes', color: '$iconGeneral' },
] as const satisfies readonly { key: keyof DailyStats; color: ColorToken }[];

export type DotKind = (typeof dotKinds)[number]['key'];

/** A dot for each kind of thing that a day holds; days without any are left out. */
export function dotsOf(
  days: Readonly<Record<string, DailyStats>>,
  labels: Readonly<Record<DotKind, string>>,
): Record<string, DayDot[]> {
  const dots = dotKinds.map((kind) => ({ ...kind, label: labels[kind.key] }));
  return Object.fromEntries(
    Object.entries(days).flatMap(([day, stats]) => {
      const present = dots.filter(({ key }) => Number(stats[key]) > 0);
      return present.length > 0 ? [[day, present]] : [];
    }),
  );
}
