import { hashKey } from '@tanstack/react-query';

import { userDetails } from '@/account/userDetails';
import { updateDailyStats } from '@/daily-stats/dailyStatsWrites';
import { forSameAccount, onLogout } from '@/server-access/accountScope';
import type { RoutineLog } from '@/server-access/endpoints/dailyLogs';
import { createOutbox } from '@/server-access/outbox/createOutbox';
import { queryClient } from '@/server-access/queryClient';

import { routineLogKey } from '../schedule/dailySchedule';
import { followRoutineLog, readRoutineLog, writeRoutineLog } from './logWrites';
import { countLog } from './productUsage';
import { withMarks, withNewMarks, type DayUsage } from './routineLog';
import type { DayLists, DayProductEntry } from '../store/routineProduct';
import { useRoutineProductsStore } from '../store/routineProductsStore';
import { keepMark, kindOfMarks, type UnsentMarks } from './unsentMarks';

const pause = 1500;
const timers = new Map<string, ReturnType<typeof setTimeout>>();
onLogout(() => {
  timers.forEach(clearTimeout);
  timers.clear();
});

/** Marks a product of today as used, or takes the mark back; the server is told when the user pauses. */
export function tickProduct({ id, log_date }: DayProductEntry, half: keyof DayLists): void {
  const { setProductAsUsed } = useRoutineProductsStore.getState();
  setProductAsUsed(id, half, log_date);
  keepMark(log_date, half, id, useRoutineProductsStore.getState().products_for_today);
  clearTimeout(timers.get(log_date));
  timers.set(
    log_date,
    setTimeout(() => void sendMarks(log_date), pause),
  );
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
  keepMark(log_date, half, id, { ...lists, [half]: entries });
}

const countDay = (date: string, log: DayUsage): Promise<void> =>
  updateDailyStats(userDetails.getState().uid, date, { ...countLog(log) }, true);

/** Another phone may have ticked other products meanwhile: these marks stay. */
async function readLog(date: string): Promise<Partial<RoutineLog>> {
  const log = await forSameAccount(readRoutineLog(date));
  queryClient.setQueryData(routineLogKey(date), log);
  followRoutineLog(date, log);
  return log;
}

const marksOutbox = createOutbox<UnsentMarks, Partial<RoutineLog>>({
  kind: kindOfMarks,
  async send({ date, ...unsent }) {
    const day = withNewMarks(await readLog(date), unsent);
    const written = await writeRoutineLog({ log_date: date, ...day });
    await countDay(date, day.routine_log);
    return written;
  },
  async findSent({ date, marks }) {
    const log = await readLog(date);
    const routine_log = withMarks(log.routine_log, marks);
    if (hashKey([routine_log]) !== hashKey([withMarks(log.routine_log, undefined)])) return [];
    await countDay(date, routine_log);
    return [log];
  },
  turn: ({ date }) => `marks of ${date}`,
});

/** Sends the marks of a day; refused, they stay on the screen and on the device until they are sent again. */
export async function sendMarks(date: string): Promise<void> {
  clearTimeout(timers.get(date));
  await marksOutbox.send(date).catch(() => undefined);
}
