import dayjs from 'dayjs';

import type { Translate } from '@/language/t';
import type { GroundToken } from '@/design-system/colors/colorTable';
import { localDate } from '@/platform/clock/dayClock';
import { dayOf } from '@/platform/clock/calendarDays';

/** Says how long ago a day was, in the user's language, with a background colour for the label. */
export function getDateLabel(
  date: string | null | undefined,
  translate: Translate,
  today = localDate(),
): [label: string, ground: GroundToken] | [] {
  if (!date) return [];
  const daysAgo = dayOf(today) - dayOf(date);
  if (daysAgo === 0) return [translate('routines.history.today'), '$backgroundSuccessHeavy'];
  if (daysAgo === 1) return [translate('routines.history.yesterday'), '$backgroundPrimaryHeavy'];
  if (daysAgo <= 7) {
    const day = dayjs(date).format('ddd');
    return [translate('routines.history.lastWeekday', { day }), '$backgroundGeneralHeavy'];
  }
  return [dayjs(date).format('L'), '$backgroundDisabled'];
}
