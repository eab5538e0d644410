import { userDetails } from '@/account/userDetails';
import { updateDailyStats } from '@/daily-stats/dailyStatsWrites';
import { forSameAccount, onLogout } from '@/server-access/accountScope';
import { inTurn } from '@/server-access/inTurn';
import { queryClient } from '@/server-access/queryClient';
import { sendBeforeLogout } from '@/server-access/refusedWrites';

import { routineLogKey } from './dailySchedule';
import { followRoutineLog, offerLogAgain, readRoutineLog, saveRoutineLog } from './logWrites';
import { countUsage } from './productUsage';
import { withMarks, type DayUsage } from './routineLog';
import type { DayLists, DayProductEntry } from './routineProduct';
import { useRoutineProductsStore } from './routineProductsStore';
import { datesWithUnsentMarks, forgetMarks, keepMark, unsentMarks, type UnsentMarks } from './unsentMarks';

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

function countDay(date: string, due: DayUsage, log: DayUsage): Promise<void> {
  const entries = (half: keyof DayUsage) => Object.keys(due[half]).map((id) => ({ id: Number(id) }));
  const usage = countUsage({ amList: entries('amList'), pmList: entries('pmList') }, log);
  return updateDailyStats(userDetails.getState().uid, date, { ...usage }, true);
}

async function send(date: string, { marks, due, product_log }: UnsentMarks): Promise<void> {
  const again = () => sendMarks(date);
  const log = await forSameAccount(readRoutineLog(date)).catch((error: unknown) => {
    offerLogAgain(date, again, error);
    throw error;
  });
  // Another phone may have ticked other products meanwhile: these marks stay.
  queryClient.setQueryData(routineLogKey(date), log);
  followRoutineLog(date, log);
  const routine_log = withMarks(withMarks(due, log.routine_log), marks);
  await saveRoutineLog({ log_date: date, routine_log, product_log }, again);
  await countDay(date, due, routine_log);
  forgetMarks(date, marks);
}

/** Sends the marks of a day; refused, they stay on the screen and on the device until they are sent again. */
export const sendMarks = (date: string): Promise<void> =>
  inTurn(`marks of ${date}`, async () => {
    clearTimeout(timers.get(date));
    const unsent = unsentMarks(date);
    if (unsent) await send(date, unsent);
  }).catch(() => undefined);

/** Also those that the last run of the app had no time to send. */
export const sendAllMarks = () => Promise.all(datesWithUnsentMarks().map(sendMarks));
sendBeforeLogout(sendAllMarks);
