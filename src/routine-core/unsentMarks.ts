import { readStoredObject } from '@/platform/storage/storedValues';
import { storage } from '@/platform/storage/storage';

import {
  generateProductLog,
  generateRoutineLog,
  withMarks,
  type DayUsage,
  type ProductLogEntry,
} from './routineLog';
import type { DayLists } from './routineProduct';

/** What the user has ticked or unticked on a date and the server has not confirmed. */
export interface UnsentMarks {
  marks: DayUsage;
  /** All that was due then; by the time it is sent the app may have started anew or show another routine. */
  due: DayUsage;
  product_log: ProductLogEntry[];
}

const storageKey = 'unsentMarks';
const nothing: Readonly<Record<string, UnsentMarks>> = {};

const allMarks = () => readStoredObject<Record<string, UnsentMarks>>(storageKey) ?? nothing;

export const unsentMarks = (date: string): UnsentMarks | undefined => allMarks()[date];

export const datesWithUnsentMarks = (): string[] => Object.keys(allMarks());

function store(date: string, unsent: UnsentMarks): void {
  const { [date]: _, ...others } = allMarks();
  const isEmpty = Object.keys({ ...unsent.marks.amList, ...unsent.marks.pmList }).length === 0;
  const kept = isEmpty ? others : { ...others, [date]: unsent };
  if (Object.keys(kept).length > 0) storage.set(storageKey, JSON.stringify(kept));
  else storage.remove(storageKey);
}

/** Keeps how a product stands in the lists of its day. */
export function keepMark(date: string, half: keyof DayLists, id: number, lists: DayLists): void {
  const due = generateRoutineLog(lists);
  if (due[half][id] === undefined) return;
  const marks = unsentMarks(date)?.marks ?? { amList: {}, pmList: {} };
  store(date, {
    marks: { ...marks, [half]: { ...marks[half], [id]: due[half][id] } },
    due,
    product_log: generateProductLog(lists),
  });
}

/** The server has these marks; what was changed since they were sent stays. */
export function forgetMarks(date: string, sent: DayUsage): void {
  const unsent = unsentMarks(date);
  if (!unsent) return;
  const left = (half: keyof DayUsage) =>
    Object.fromEntries(
      Object.entries(unsent.marks[half]).filter(([id, isUsed]) => sent[half][id] !== isUsed),
    );
  store(date, { ...unsent, marks: { amList: left('amList'), pmList: left('pmList') } });
}

/** What was used on a date: what its log says, and what the user has changed since. */
export const withUnsentMarks = (log: unknown, date: string): DayUsage =>
  withMarks(log, unsentMarks(date)?.marks);
