import dayjs from 'dayjs';

import type { ColorToken } from '@/design-system/colors/colorTable';
import { localDate } from '@/platform/clock/dayClock';
import { dayOf } from '@/routine-core/calendarDays';

/** How long ago a day was, and the ground for these words. */
export function getDateLabel(
  date: string | null | undefined,
  today = localDate(),
): [label: string, ground: ColorToken] | [] {
  if (!date) return [];
  const daysAgo = dayOf(today) - dayOf(date);
  if (daysAgo === 0) return ['today', '$backgroundSuccessHeavy'];
  if (daysAgo === 1) return ['yesterday', '$backgroundPrimaryHeavy'];
  if (daysAgo <= 7) return [`Last ${dayjs(date).format('ddd')}`, '$backgroundGeneralHeavy'];
  return [dayjs(date).format('L'), '$backgroundDisabled'];
}
