import type { HalfUsage } from '@/daily-stats/dailyStats';

import { flagsOf, isDone, usageOf, type DayUsage, type UsedFlags } from './routineLog';
import type { DayLists, DayProductEntry } from '../store/routineProduct';

export interface RoutineUsage {
  am: HalfUsage;
  pm: HalfUsage;
}

/** How much of what was due was used; what the lists themselves call unused is not looked up in the log. */
export function countUsage(
  lists: Record<keyof DayLists, readonly Pick<DayProductEntry, 'id' | 'used'>[]>,
  log: Partial<DayUsage>,
): RoutineUsage {
  const count = (half: keyof DayLists): HalfUsage => {
    const flags = new Map(
      lists[half].map(({ id, used }) => [id, used !== false && (used || log[half]?.[id] === true)]),
    );
    const used = [...flags.values()].filter(Boolean).length;
    return { used, missed: flags.size - used, total: flags.size };
  };
  return { am: count('amList'), pm: count('pmList') };
}

const countFlags = (flags: UsedFlags = {}): HalfUsage => {
  const marks = Object.values(flags);
  const used = marks.filter(Boolean).length;
  return { used, missed: marks.length - used, total: marks.length };
};

/** How much was used of all that a log names. */
export const countLog = ({ amList, pmList }: Partial<DayUsage>): RoutineUsage => ({
  am: countFlags(amList),
  pm: countFlags(pmList),
});

/** What was used of the day's lists. A half that was done counts as its log has it, whatever the lists say now. */
export function countHalves(lists: DayLists, log: unknown, newMarks: Partial<DayUsage> = {}): RoutineUsage {
  const before = usageOf(log);
  const usage = countUsage(lists, before);
  const logged = countLog(before);
  return {
    am: isDone(before.amList, newMarks.amList) ? logged.am : usage.am,
    pm: isDone(before.pmList, newMarks.pmList) ? logged.pm : usage.pm,
  };
}

/** Lists with what a log says was used. Some logs call the halves "am" and "pm". */
export function withLoggedUsage({ amList, pmList }: DayLists, log: unknown): DayLists {
  const marked = (entries: DayProductEntry[], half: string) => {
    const flags = { ...flagsOf(log, half), ...flagsOf(log, `${half}List`) };
    return entries.map((entry) => (entry.id in flags ? { ...entry, used: Boolean(flags[entry.id]) } : entry));
  };
  return { amList: marked(amList, 'am'), pmList: marked(pmList, 'pm') };
}
