import type { HalfUsage } from '@/daily-stats/dailyStats';
import type { RoutineLog } from '@/server-access/endpoints/dailyLogs';
import { isRecord } from '@/server-access/isRecord';

import type { DayLists, DayProductEntry } from '../store/routineProduct';

export const routineLogKey = (date: string) => ['routine_log', date] as const;

/** Whether each product was used, by its id in the routine. */
export type UsedFlags = Record<string, boolean>;

/** Which products were used on a date, in each half of the day. */
export interface DayUsage {
  amList: UsedFlags;
  pmList: UsedFlags;
}

/** A product in a day's log, with the name that it had then. */
export type ProductLogEntry = Pick<
  DayProductEntry,
  'id' | 'product_id' | 'is_scan' | 'step' | 'sub_step' | 'name' | 'brand' | 'image'
>;

/** What a day's log says of the routine: all that was used, and what else was due. */
export interface DayRecord {
  routine_log: DayUsage;
  product_log: ProductLogEntry[];
}

/** What the routine asks for on a date. */
export interface DayPlan {
  due: DayUsage;
  product_log: ProductLogEntry[];
}

/** A half of the day in a stored log; undefined while nothing of it was saved. */
export const flagsOf = (log: unknown, half: string): UsedFlags | undefined => {
  const flags = isRecord(log) ? log[half] : undefined;
  return isRecord(flags) ? (flags as UsedFlags) : undefined;
};

export const usageOf = (log: unknown): Partial<DayUsage> => ({
  amList: flagsOf(log, 'amList'),
  pmList: flagsOf(log, 'pmList'),
});

/** The products that a log names; the first versions kept them in another form. */
export const productsOf = ({ product_log }: Partial<RoutineLog>): ProductLogEntry[] =>
  Array.isArray(product_log) ? (product_log.filter(isRecord) as unknown as ProductLogEntry[]) : [];

/** Merges a log with an earlier one that its writer hadn't read: what was used stays used. */
export function withEarlierMarks(log: unknown, earlier: unknown): DayUsage {
  const marks = (half: keyof DayLists): UsedFlags => {
    const used = Object.entries(usageOf(earlier)[half] ?? {}).filter(([, isUsed]) => isUsed);
    return { ...usageOf(log)[half], ...Object.fromEntries(used) };
  };
  return { amList: marks('amList'), pmList: marks('pmList') };
}

/** Merges two lists of products so that each keeps its order. */
export function inOneOrder<Entry extends { id: number }>(
  one: readonly Entry[],
  other: readonly Entry[],
): Entry[] {
  const all = [...one];
  let next = all.length;
  for (const entry of other.toReversed()) {
    const known = all.findIndex(({ id }) => id === entry.id);
    if (known >= 0) next = known;
    else all.splice(next, 0, entry);
  }
  return all;
}

function logEntry(entry: DayProductEntry): ProductLogEntry {
  const { id, product_id, is_scan, step, sub_step, name, brand, image } = entry;
  return { id, product_id, is_scan, step, sub_step, name, brand, image };
}

const generateRoutineLog = ({ amList, pmList }: DayLists): DayUsage => {
  const flags = (half: readonly DayProductEntry[]): UsedFlags =>
    Object.fromEntries(half.map(({ id, used }) => [id, used === true]));
  return { amList: flags(amList), pmList: flags(pmList) };
};

const generateProductLog = ({ amList, pmList }: DayLists): ProductLogEntry[] =>
  inOneOrder(amList, pmList).map(logEntry);

/** The plan behind a day's lists. Products that have left the routine only belong to it while they count as used. */
export function planOf({ amList, pmList }: DayLists): DayPlan {
  const isAsked = ({ hasLeft, used }: DayProductEntry) => !hasLeft || used === true;
  const asked = { amList: amList.filter(isAsked), pmList: pmList.filter(isAsked) };
  return { due: generateRoutineLog(asked), product_log: generateProductLog(asked) };
}

/**
 * Applies new marks and the present plan to a half of the day. Used products stay, even if the routine no longer has
 * them. A half whose products have all been used takes on no others, until one of them is unticked.
 */
function halfWith(known: UsedFlags = {}, due: UsedFlags, marks: UsedFlags = {}): UsedFlags {
  const flags = Object.values(known);
  const isTakenBack = Object.entries(marks).some(([id, used]) => !used && known[id]);
  const isDone = flags.length > 0 && flags.every(Boolean) && !isTakenBack;
  const all = Object.entries({ ...due, ...known, ...marks });
  return Object.fromEntries(all.filter(([id, used]) => used || (!isDone && id in due)));
}

/** The record of a day with what the user has marked since, and with the plan of now. */
export function withNewMarks(
  log: Partial<RoutineLog>,
  { marks = {}, due, product_log }: DayPlan & { marks?: Partial<DayUsage> },
): DayRecord {
  const before = usageOf(log.routine_log);
  const amList = halfWith(before.amList, due.amList, marks.amList);
  const pmList = halfWith(before.pmList, due.pmList, marks.pmList);
  return {
    routine_log: { amList, pmList },
    product_log: inOneOrder(product_log, productsOf(log)).filter(({ id }) => id in amList || id in pmList),
  };
}

export interface RoutineUsage {
  am: HalfUsage;
  pm: HalfUsage;
}

function countFlags(flags: UsedFlags = {}): HalfUsage {
  const marks = Object.values(flags);
  const used = marks.filter(Boolean).length;
  return { used, missed: marks.length - used, total: marks.length };
}

/** How much was used of all that a log names: every screen that counts a day counts it here. */
export function calculateProductUsage({ routine_log }: Partial<RoutineLog>): RoutineUsage {
  const { amList, pmList } = usageOf(routine_log);
  return { am: countFlags(amList), pm: countFlags(pmList) };
}
