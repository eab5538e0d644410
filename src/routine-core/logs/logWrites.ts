import type { InfiniteData } from '@tanstack/react-query';

import { userDetails } from '@/account/userDetails';
import { syncStatsCache } from '@/daily-stats/dailyStatsWrites';
import { localDate } from '@/platform/clock/dayClock';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { sameAccount } from '@/server-access/accountScope';
import {
  getRoutineLogByDate,
  routineLogCreate,
  routineLogUpdate,
  type RoutineLog,
} from '@/server-access/endpoints/dailyLogs';
import { shownReason } from '@/server-access/shownReason';
import { inTurn } from '@/server-access/inTurn';
import { changeOf } from '@/server-access/pendingChanges';
import { queryClient } from '@/server-access/queryClient';
import { offerToSendAgain, withdrawOffer } from '@/server-access/refusedWrites';
import { writeOptimistically } from '@/server-access/useOptimisticWrite';
import { isEqual } from '@/server-access/isEqual';

import { notStored } from '../store/routineChanges';
import { routineLogKey, withEarlierMarks } from './dayRecord';
import { useRoutineProductsStore } from '../store/routineProductsStore';

/** Cache key of the list of all logs, and the prefix of each day's key. */
export const routineLogsKey = ['routine_log'] as const;
export const routineLogPagesKey = ['routine_logs_scroll'] as const;

/** A page of logs. Logs that were written since are added at the end of the last page. */
export interface RoutineLogPage {
  data: RoutineLog[];
  fetched: number;
  /** The number of the next page. */
  pageParam: number;
}

/** Queue name: a day has only one log, so each write waits until the one before has given the log its id. */
const dayName = (date: string) => `routine log of ${date}`;

const cachedLog = (date: string) => queryClient.getQueryData<Partial<RoutineLog>>(routineLogKey(date));

/** The log's id on the server, if it has one. */
const storedId = (log: Partial<RoutineLog> | undefined) => (log?.id && log.id > 0 ? log.id : undefined);

const ownerId = () => userDetails.getState().user_strapi_id ?? undefined;

/** The log of a day as the server has it, an empty record when there is none; of several the first one made. */
export async function readRoutineLog(date: string): Promise<Partial<RoutineLog>> {
  const { user_strapi_id: user_id } = userDetails.getState();
  const { data } = (await getRoutineLogByDate({ user_id, today: date }, 'today')).data;
  return data.at(-1) ?? {};
}

/** Shows a log that was just read: in today's lists, and in the counts of the day if the log has changed. */
export function followRoutineLog(date: string, log: Partial<RoutineLog>): void {
  const before = cachedLog(date);
  const { uid } = userDetails.getState();
  if (uid && before && !isEqual(before.routine_log, log.routine_log)) {
    // The log was changed on another phone, which has written new counts as well.
    inBackground(syncStatsCache(uid, date), 'The counts of a day were not read');
  }
  queryClient.setQueryData(routineLogKey(date), log);
  if (date === localDate()) useRoutineProductsStore.getState().syncProductUseLog();
}

/**
 * What to write when a day's log could not be read before. Marks that the server has are kept: they were never shown
 * here, so the user can't have removed them.
 */
async function withUnseenMarks({ log_date, ...fields }: RoutineLogFields): Promise<RoutineLogFields> {
  if (cachedLog(log_date)) return { log_date, ...fields };
  const { id, routine_log } = await readRoutineLog(log_date);
  return { ...fields, log_date, id, routine_log: withEarlierMarks(fields.routine_log, routine_log) };
}

/** Makes the log of a day that has none, unless another screen has made it meanwhile. */
export async function createRoutineLog(log_date: string): Promise<void> {
  const stillHere = sameAccount();
  try {
    await inTurn(dayName(log_date), async () => {
      if (storedId(cachedLog(log_date))) return;
      const { routine_id: routine } = useRoutineProductsStore.getState();
      const fields = { user_id: ownerId(), log_date, routine, routine_id: routine };
      const { data: log } = (await routineLogCreate(fields)).data;
      if (!stillHere()) return;
      // The cached log is laid over the server's, because it may already have marks that aren't sent yet.
      queryClient.setQueryData(routineLogKey(log_date), { ...log, ...cachedLog(log_date), id: log.id });
      queryClient.setQueryData<RoutineLog[]>(routineLogsKey, (logs) => logs && [...logs, log]);
    });
  } catch (error) {
    console.warn('Error creating routine log:', error);
  }
}

export type RoutineLogFields = Partial<RoutineLog> & { log_date: string };

/** Optimistic write of a day's log; when the server refuses it, the log is rolled back. */
export const writeRoutineLog = (
  log: RoutineLogFields,
  onError?: (error: Error) => void,
): Promise<RoutineLog> =>
  writeOptimistically(
    {
      send: async (given: RoutineLogFields) => {
        const { id, ...fields } = await withUnseenMarks(given);
        const stored = storedId(cachedLog(fields.log_date)) ?? storedId({ id });
        const body = { user_id: ownerId(), ...fields };
        if (!stored) return (await routineLogCreate(body)).data.data;
        return (await routineLogUpdate(stored, body)).data.data;
      },
      changes: ({ id: given, ...fields }, answer) => {
        const idOf = (known?: Partial<RoutineLog>) =>
          answer?.id ?? storedId(known) ?? storedId({ id: given }) ?? notStored;
        return [
          changeOf<Partial<RoutineLog>>(routineLogKey(fields.log_date), (known) => ({
            ...known,
            ...fields,
            ...answer,
            id: idOf(known),
          })),
          changeOf<RoutineLog[]>(routineLogsKey, (logs) => {
            const known = logs.find(({ log_date }) => log_date === fields.log_date);
            const written = { ...known, ...fields, ...answer, id: idOf(known) } as RoutineLog;
            return known ? logs.map((other) => (other === known ? written : other)) : [...logs, written];
          }),
        ];
      },
      queue: ({ log_date }) => dayName(log_date),
      failure: null,
      onError,
      onSuccess: (written) => {
        withdrawOffer(dayName(written.log_date));
        if (!cachedLog(written.log_date)) {
          void queryClient.invalidateQueries({ queryKey: routineLogKey(written.log_date) });
        }
        showOnLastPage(written);
      },
    },
    log,
  );

/** `writeRoutineLog` with an offer to send the log again after a failure. */
export const saveRoutineLog = (log: RoutineLogFields): Promise<RoutineLog> =>
  writeRoutineLog(log, (error) => {
    const sendAgain = () => saveRoutineLog(log).catch(() => undefined);
    offerToSendAgain(dayName(log.log_date), sendAgain, shownReason(error));
  });

/** Puts a log at the end of the cached pages, where the calendar finds it: it takes the last log of each day. */
function showOnLastPage(log: RoutineLog): void {
  queryClient.setQueryData<InfiniteData<RoutineLogPage>>(routineLogPagesKey, (cached) => {
    if (!cached) return cached;
    const pages = cached.pages.map((page, place) => {
      const others = page.data.filter(({ id }) => id !== log.id);
      return { ...page, data: place === cached.pages.length - 1 ? [...others, log] : others };
    });
    return { ...cached, pages };
  });
}
