import { userDetails } from '@/account/userDetails';
import { syncStatsCache, updateDailyStats } from '@/daily-stats/dailyStatsWrites';
import { forSameAccount, onLogout } from '@/server-access/accountScope';
import type { RoutineLog } from '@/server-access/endpoints/dailyLogs';
import { createOutbox } from '@/server-access/outbox/createOutbox';
import { entryOf, onGoneElsewhere } from '@/server-access/outbox/entries';
import { isEqual } from '@/server-access/isEqual';
import { refetchAfterChanges } from '@/server-access/pendingChanges';

import type { DayLists, DayProductEntry } from '../store/routineProduct';
import { useRoutineProductsStore } from '../store/routineProductsStore';
import {
  calculateProductUsage,
  planOf,
  routineLogKey,
  usageOf,
  withNewMarks,
  type DayUsage,
} from './dayRecord';
import { followRoutineLog, readRoutineLog, writeRoutineLog } from './logWrites';
import { keepMarks, kindOfMarks, knownLog, withMarks, type UnsentMarks } from './unsentMarks';

const pause = 1500;
const timers = new Map<string, ReturnType<typeof setTimeout>>();
/** By date, what was ticked in this window since the user paused last. */
const ticked = new Map<string, DayUsage>();
onLogout(() => {
  timers.forEach(clearTimeout);
  timers.clear();
  ticked.clear();
});

/** Race: another window that ticks or sends at the same moment may have replaced or dropped the shared outbox entry. */
function keepLostTicks(date: string): void {
  const marks = ticked.get(date);
  ticked.delete(date);
  const kept = withMarks(entryOf<UnsentMarks>(kindOfMarks, date)?.content.marks, {});
  const isLost = (half: keyof DayLists) => Object.keys(marks?.[half] ?? {}).some((id) => !(id in kept[half]));
  if (isLost('amList') || isLost('pmList'))
    keepMarks(date, useRoutineProductsStore.getState().getProductsForDate(date), marks);
}

function sendSoon(date: string): void {
  clearTimeout(timers.get(date));
  timers.set(
    date,
    setTimeout(() => {
      keepLostTicks(date);
      void sendMarks(date);
    }, pause),
  );
}

/** Marks a product of today as used, or takes the mark back; the server is told when the user pauses. */
export function tickProduct({ id, log_date }: DayProductEntry, half: keyof DayLists): void {
  useRoutineProductsStore.getState().setProductAsUsed(id, half, log_date);
  const lists = useRoutineProductsStore.getState().products_for_today;
  const entry = lists[half].find((one) => one.id === id);
  if (entry?.log_date !== log_date) return;
  const mark = { [half]: { [id]: entry.used === true } };
  keepMarks(log_date, lists, mark);
  ticked.set(log_date, withMarks(ticked.get(log_date), mark));
  sendSoon(log_date);
}

/** When the routine changes, the record of a day follows the new plan; what was marked stays. */
export function followPlan(date: string, lists: DayLists): void {
  const log = knownLog(date);
  if (!log.routine_log) return;
  if (isEqual(withNewMarks(log, planOf(lists)).routine_log, usageOf(log.routine_log))) return;
  keepMarks(date, lists);
  sendSoon(date);
}

/**
 * Marks a product as used on the date it stands for, which may be over by now, even if it has left the routine
 * meanwhile. The mark waits on the device for `sendMarks`.
 */
export function keepAsUsed(product: DayProductEntry, half: keyof DayLists): void {
  const { id, log_date } = product;
  const { getProductsForDate, setProductAsUsed } = useRoutineProductsStore.getState();
  const lists = getProductsForDate(log_date);
  const due = lists[half].find((entry) => entry.id === id);
  if (!due?.used) setProductAsUsed(id, half, log_date);
  const used = { ...product, used: true };
  const entries = due ? lists[half].map((entry) => (entry === due ? used : entry)) : [...lists[half], used];
  keepMarks(log_date, { ...lists, [half]: entries }, { [half]: { [id]: true } });
}

async function readLog(date: string): Promise<Partial<RoutineLog>> {
  const log = await forSameAccount(readRoutineLog(date));
  followRoutineLog(date, log);
  return log;
}

/** Writes the counts of a day, until they match its log on the server, and gives that log. */
async function countDay(date: string, log: Partial<RoutineLog>): Promise<Partial<RoutineLog>> {
  const { uid } = userDetails.getState();
  // Reads the day's counts first: another phone may have changed them, and only differences from the cache are written.
  if (uid) await syncStatsCache(uid, date);
  const counts = calculateProductUsage(log);
  await updateDailyStats(uid, date, { ...counts }, true);
  // Checks the log again: of two phones that count at the same time, the slower one may have written older counts.
  const latest = await readLog(date);
  return isEqual(calculateProductUsage(latest), counts) ? latest : countDay(date, latest);
}

const marksOutbox = createOutbox<UnsentMarks, Partial<RoutineLog>>({
  kind: kindOfMarks,
  async send({ date, ...unsent }) {
    const { routine_log, product_log } = withNewMarks(await readLog(date), unsent);
    // Another phone may write between this read and this write. With the new marks named, the server keeps the others.
    const named = { ...routine_log, marks: unsent.marks };
    return countDay(date, await writeRoutineLog({ log_date: date, routine_log: named, product_log }));
  },
  async findSent({ date, ...unsent }) {
    const log = await readLog(date);
    if (!isEqual(withNewMarks(log, unsent).routine_log, usageOf(log.routine_log))) return [];
    return [await countDay(date, log)];
  },
  queue: ({ date }) => `marks of ${date}`,
  onSuccess: (log, { date }) => followRoutineLog(date, log),
});
onGoneElsewhere<UnsentMarks>(kindOfMarks, ({ content }) => refetchAfterChanges(routineLogKey(content.date)));

/** Sends the marks of a day; refused, they stay on the screen and on the device until they are sent again. */
export async function sendMarks(date: string): Promise<void> {
  clearTimeout(timers.get(date));
  await marksOutbox.send(date).catch(() => undefined);
}
