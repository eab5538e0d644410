import type { RoutineLog } from '@/server-access/endpoints/dailyLogs';
import { entryOf, keepEntry, useEntriesOf } from '@/server-access/outbox/entries';
import { queryClient } from '@/server-access/queryClient';

import type { DayLists } from '../store/routineProduct';
import { planOf, routineLogKey, withNewMarks, type DayPlan, type DayUsage } from './dayRecord';

/** What the user has ticked or unticked on a date and the server has not confirmed. */
export interface UnsentMarks extends DayPlan {
  date: string;
  marks: DayUsage;
}

/** The outbox kind of unsent marks; the key of an entry is its date. */
export const kindOfMarks = 'routineMarks';

export const useUnsentMarks = (date: string): UnsentMarks | undefined =>
  useEntriesOf<UnsentMarks>(kindOfMarks).find(({ key }) => key === date)?.content;

/** The log of a date with the user's unsent marks, by default based on the log in the query cache. */
export function knownLog(
  date: string,
  log: Partial<RoutineLog> = queryClient.getQueryData(routineLogKey(date)) ?? {},
): Partial<RoutineLog> {
  const unsent = entryOf<UnsentMarks>(kindOfMarks, date)?.content;
  return unsent ? { log_date: date, ...log, ...withNewMarks(log, unsent) } : log;
}

export const withMarks = (earlier: Partial<DayUsage> = {}, marks: Partial<DayUsage>): DayUsage => ({
  amList: { ...earlier.amList, ...marks.amList },
  pmList: { ...earlier.pmList, ...marks.pmList },
});

/**
 * Puts marks into the outbox, with the day's record by the plan of now. Marks made offline may be sent days later, when
 * a changed routine must not reopen a half that was done.
 */
export function keepMarks(date: string, lists: DayLists, newMarks: Partial<DayUsage> = {}): void {
  const { marks } = entryOf<UnsentMarks>(kindOfMarks, date)?.content ?? {};
  const { routine_log, product_log } = withNewMarks(knownLog(date), { ...planOf(lists), marks: newMarks });
  const content: UnsentMarks = {
    date,
    marks: withMarks(marks, newMarks),
    due: routine_log,
    product_log,
  };
  keepEntry({ kind: kindOfMarks, key: date, content });
}
