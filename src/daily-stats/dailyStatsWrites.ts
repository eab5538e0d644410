import { userDetails } from '@/account/userDetails';
import { localDate } from '@/platform/clock/dayClock';
import { writeDocuments } from '@/platform/cloud/documents';
import { onLogout, sameAccount } from '@/server-access/accountScope';
import { inTurn } from '@/server-access/inTurn';
import { queryClient } from '@/server-access/queryClient';
import { isEqual } from '@/server-access/isEqual';

import { routineStreakKey } from './calculateStreak';
import { showInCalendar } from './calendarData';
import { dailyStatsPath, emptyDailyStats, getDailyStats, utcDateOf, type DailyStats } from './dailyStats';

interface Update {
  uid: string;
  day: string;
  stats: Partial<DailyStats>;
}

const mostKnownDays = 100;
const pause = 1000;
const pauseAfterFailure = 30_000;

/** An LRU cache of the days that were read or written since the start. */
const known = new Map<string, DailyStats>();
const reads = new Map<string, Promise<DailyStats>>();
/** An update stays here until the database has it. */
let queue: Update[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

const keyOf = (uid: string, day: string) => `${uid}:${day}`;

function remember(key: string, stats: DailyStats) {
  known.delete(key);
  known.set(key, stats);
  if (known.size > mostKnownDays) known.delete(known.keys().next().value!);
}

function cancelBatchUpdate() {
  clearTimeout(timer);
  timer = undefined;
}

/** Forgets the user, with what was not written yet. */
export function clearStatsCache() {
  cancelBatchUpdate();
  known.clear();
  reads.clear();
  queue = [];
}
onLogout(clearStatsCache);

/** Has the days read anew: another phone may have changed them. */
export const forgetReadDays = (): void => known.clear();

/** Updates the streak when a day becomes complete, or no longer is. */
function followCompletion(day: string, wasDone: boolean, isDone: boolean): void {
  if (isDone === wasDone) return;
  if (day === localDate()) userDetails.getState().setRoutineStreak({ today: isDone, streak: null });
  // Counts the streak again, because an evening finished after midnight may join two streaks.
  else void queryClient.invalidateQueries({ queryKey: routineStreakKey });
}

/** Reads a day from the database; concurrent calls for the same day share one request. */
export function syncStatsCache(uid: string, date?: Date | string): Promise<DailyStats> {
  const day = localDate(date);
  const key = keyOf(uid, day);
  const underway = reads.get(key);
  if (underway) return underway;
  const stillHere = sameAccount();
  const read = getDailyStats(uid, day)
    .then((stats) => {
      if (!stillHere()) return stats;
      const before = known.get(key);
      remember(key, stats);
      if (before && !isEqual(before, stats)) {
        showInCalendar({ [day]: stats });
        followCompletion(day, before.routine_done, stats.routine_done);
      }
      return stats;
    })
    .finally(() => reads.get(key) === read && reads.delete(key));
  reads.set(key, read);
  return read;
}

/** A day with the changes that are still on their way to the database. */
export async function latestDailyStats(uid: string, date?: Date | string): Promise<DailyStats> {
  const day = localDate(date);
  const stored = known.get(keyOf(uid, day)) ?? (await syncStatsCache(uid, day));
  const changes = queue.filter((update) => update.uid === uid && update.day === day);
  return Object.assign({ ...stored }, ...changes.map(({ stats }) => stats)) as DailyStats;
}

/** Takes over the given fields of a day. They are written a second after the last change, all days at once. */
export async function updateDailyStats(
  uid: string | null | undefined,
  date: Date | string | undefined,
  stats: Partial<DailyStats>,
  immediately = false,
): Promise<void> {
  if (!uid) return;
  const stillHere = sameAccount();
  const day = localDate(date);
  try {
    if (!known.has(keyOf(uid, day))) await syncStatsCache(uid, day);
    if (!stillHere()) return;
    queue.push({ uid, day, stats });
    if (immediately) await processBatchedUpdates();
    else scheduleBatchUpdate();
  } catch (error) {
    console.warn('Error in updateDailyStats:', error);
    throw error;
  }
}

function scheduleBatchUpdate(milliseconds = pause) {
  cancelBatchUpdate();
  timer = setTimeout(() => {
    processBatchedUpdates().catch((error: unknown) =>
      console.warn('Error processing batched updates:', error),
    );
  }, milliseconds);
}

/** Adds the fields that follow from the usage of both halves of the day. */
function completed(changes: Partial<DailyStats>, before: DailyStats): Partial<DailyStats> {
  if (!changes.am && !changes.pm) return changes;
  const { am, pm } = { ...before, ...changes };
  const isDone = ({ used, total }: DailyStats['am']) => total > 0 && used === total;
  return { ...changes, routine_done: isDone(am) && isDone(pm), products: am.used > 0 || pm.used > 0 };
}

function changesAnything({ uid, day, stats }: Update): boolean {
  const before = known.get(keyOf(uid, day)) ?? emptyDailyStats;
  return Object.entries(stats).some(([field, value]) => !isEqual(value, before[field as keyof DailyStats]));
}

function changedDays(updates: readonly Update[]) {
  const days = new Map<string, Update & { isChanged: boolean }>();
  for (const update of updates) {
    const key = keyOf(update.uid, update.day);
    const earlier = days.get(key);
    const stats = { ...earlier?.stats, ...update.stats };
    // A count that was raised and then corrected is written, too: another phone has changed the stored one meanwhile.
    const isChanged = earlier?.isChanged || changesAnything(update);
    days.set(key, { ...update, stats, isChanged });
  }
  return [...days].flatMap(([key, { uid, day, stats, isChanged }]) => {
    if (!isChanged) return [];
    const before = known.get(key) ?? emptyDailyStats;
    return [
      { key, uid, day, before, merge: { ...completed(stats, before), created_at_utc: utcDateOf(day) } },
    ];
  });
}

/** Writes all that waits. What the database refuses waits on, and is tried again after a while. */
export const processBatchedUpdates = (): Promise<void> =>
  inTurn('daily statistics', async () => {
    cancelBatchUpdate();
    const stillHere = sameAccount();
    const updates = [...queue];
    const days = changedDays(updates);
    try {
      if (days.length > 0) {
        await writeDocuments(days.map(({ uid, day, merge }) => ({ path: dailyStatsPath(uid, day), merge })));
      }
    } catch (error) {
      if (stillHere()) scheduleBatchUpdate(pauseAfterFailure);
      throw error;
    }
    if (!stillHere()) return;
    queue = queue.filter((update) => !updates.includes(update));
    showInCalendar(Object.fromEntries(days.map(({ day, before, merge }) => [day, { ...before, ...merge }])));
    for (const { key, day, before, merge } of days) {
      remember(key, { ...before, ...merge });
      followCompletion(day, before.routine_done, merge.routine_done ?? before.routine_done);
    }
  });
