import { entryOf, keepEntry, useEntriesOf } from '@/server-access/outbox/entries';

import {
  generateProductLog,
  generateRoutineLog,
  withMarks,
  type DayUsage,
  type ProductLogEntry,
} from './routineLog';
import type { DayLists } from '../store/routineProduct';

/** What the user has ticked or unticked on a date and the server has not confirmed. */
export interface UnsentMarks {
  date: string;
  marks: DayUsage;
  /** All that was due then; by the time it is sent the app may have started anew or show another routine. */
  due: DayUsage;
  product_log: ProductLogEntry[];
}

/** Of the marks in the outbox, which stand there by their date. */
export const kindOfMarks = 'routineMarks';

export const unsentMarks = (date: string): UnsentMarks | undefined =>
  entryOf<UnsentMarks>(kindOfMarks, date)?.content;

export const useUnsentMarks = (date: string): UnsentMarks | undefined =>
  useEntriesOf<UnsentMarks>(kindOfMarks).find(({ key }) => key === date)?.content;

/** Keeps how a product stands in the lists of its day. */
export function keepMark(date: string, half: keyof DayLists, id: number, lists: DayLists): void {
  const due = generateRoutineLog(lists);
  if (due[half][id] === undefined) return;
  const marks = unsentMarks(date)?.marks ?? { amList: {}, pmList: {} };
  const content: UnsentMarks = {
    date,
    marks: { ...marks, [half]: { ...marks[half], [id]: due[half][id] } },
    due,
    product_log: generateProductLog(lists),
  };
  keepEntry({ kind: kindOfMarks, key: date, content });
}

/** What was used on a date: what its log says, and what the user has changed since. */
export const withUnsentMarks = (log: unknown, date: string): DayUsage =>
  withMarks(log, unsentMarks(date)?.marks);
