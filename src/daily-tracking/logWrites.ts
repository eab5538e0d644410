import { useMutation, type InfiniteData } from '@tanstack/react-query';

import { userDetails } from '@/account/userDetails';
import { localDate } from '@/platform/clock/dayClock';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { randomId } from '@/platform/random/randomId';
import { inOneWindow } from '@/platform/windows/inOneWindow';
import { notStored } from '@/routine-core/routineChanges';
import { useRoutineProductsStore } from '@/routine-core/routineProductsStore';
import type { DailyLog } from '@/server-access/endpoints/dailyLogs';
import { orGone, serverReason, statusOf } from '@/server-access/httpClient';
import { changeOf, type CacheChange } from '@/server-access/pendingChanges';
import { queryClient } from '@/server-access/queryClient';
import { offerToSendAgain, sendBeforeLogout, withdrawOffer } from '@/server-access/refusedWrites';
import { showActionError } from '@/server-access/toasts/toasts';
import { writeOptimistically } from '@/server-access/useOptimisticWrite';

import { accessTo, type LogFields, type LogKind, type LogKinds } from './logKinds';
import { readDayLogs, type LogPage } from './logQueries';
import { changeUnsent, dropUnsent, keepUnsent, tellApart, unsentLogs, type UnsentLog } from './unsentLogs';

type Change = (logs: DailyLog[]) => DailyLog[];

/** The same change for the list of a day and for each page of all logs; a new log stands on the first one. */
const changesOf = (kind: LogKind, day: string, change: Change, isNew = false): CacheChange[] => [
  changeOf<DailyLog[]>(accessTo(kind).dayKey(day), change),
  changeOf<InfiniteData<LogPage<DailyLog>>>(accessTo(kind).pagesKey, (cached) => ({
    ...cached,
    pages: cached.pages.map((page, number) =>
      isNew && number > 0 ? page : { ...page, data: change(page.data) },
    ),
  })),
];

/** Writes to the logs of a day go one after the other, so that each knows the ids that the server gave before. */
const dayName = (kind: LogKind, day: string) => `${kind} of ${day}`;

const isSame = (log: object, fields: object) =>
  Object.entries(fields).every(
    ([field, value]) => JSON.stringify(log[field as never]) === JSON.stringify(value),
  );

async function send(log: UnsentLog): Promise<DailyLog | undefined> {
  const { key, kind, id, fields } = log;
  // Another window may have sent it while this one waited.
  const { sentAfter, others = [] } = unsentLogs().find((unsent) => unsent.key === key) ?? {
    sentAfter: 0,
    ...log,
  };
  const { create, update, dayKey } = accessTo(kind);
  const body = { user_id: userDetails.getState().user_strapi_id ?? undefined, ...fields };
  if (id !== undefined) {
    try {
      await update(id, body);
      return undefined;
    } catch (error) {
      // Another phone has deleted it meanwhile; what was said is kept as a new log.
      if (statusOf(error) !== 404) throw error;
    }
  }
  const day = fields.log_date;
  if (sentAfter === undefined) {
    const known = queryClient.getQueryData<DailyLog[]>(dayKey(day)) ?? (await readDayLogs(kind, day));
    changeUnsent(key, { sentAfter: Math.max(0, ...known.map((log) => log.id)) });
  } else {
    // The answer can have been lost, not the log: sent again it would stand there twice.
    const arrived = (await readDayLogs(kind, day)).find(
      (log) => log.id > sentAfter && !others.includes(log.id) && isSame(log, fields),
    );
    if (arrived) return arrived;
  }
  return (await create(body)).data.data;
}

const count = (change: 'add_stat' | 'remove_stat', kind: LogKind, day: string) =>
  inBackground(useRoutineProductsStore.getState()[change](kind, undefined, day), 'A log was not counted');

const underway = new Set<string>();

/** Sends what waits on the device. What is refused goes on waiting there, and the user is told. */
export async function sendLog({ key }: Pick<UnsentLog, 'key'>): Promise<void> {
  const log = unsentLogs().find((unsent) => unsent.key === key);
  if (!log || underway.has(key)) return;
  const { kind, id, fields } = log;
  const day = fields.log_date;
  const isNew = id === undefined;
  underway.add(key);
  changeUnsent(key, { isRefused: false });
  if (isNew) count('add_stat', kind, day);
  try {
    await writeOptimistically(
      {
        send: (unsent) => inOneWindow(`log ${key}`, () => send(unsent)),
        changes: (_, answer) =>
          changesOf(
            kind,
            day,
            (logs) =>
              isNew
                ? [{ id: notStored, ...fields, ...answer } as DailyLog, ...logs]
                : logs.map((other) => (other.id === id ? { ...other, ...fields } : other)),
            isNew,
          ),
        // Another phone may have logged something as well.
        refetch: [accessTo(kind).dayKey(day)],
        thing: () => dayName(kind, day),
        failure: null,
        onSuccess: (answer) => {
          discardLog(log);
          if (answer) tellApart(kind, answer.id);
        },
        onError: (error) => {
          changeUnsent(key, { isRefused: true });
          if (isNew) count('remove_stat', kind, day);
          offerToSendAgain(key, () => sendLog(log).catch(() => undefined), serverReason(error));
        },
      },
      log,
    );
  } finally {
    underway.delete(key);
  }
}

/** For words that the user no longer wants to send. */
export function discardLog({ key }: Pick<UnsentLog, 'key'>): void {
  dropUnsent(key);
  withdrawOffer(key);
}

/** What the last run of the app, or a lost network, has left behind. */
export async function sendUnsentLogs(): Promise<void> {
  for (const log of unsentLogs()) await sendLog(log).catch(() => undefined);
}
sendBeforeLogout(sendUnsentLogs);

type NewOrChanged<Kind extends LogKind> = Omit<LogKinds[Kind], keyof DailyLog> & { id?: number | null };

async function saveLog<Kind extends LogKind>(
  kind: Kind,
  day: string,
  { id, ...said }: NewOrChanged<Kind>,
): Promise<void> {
  const fields = { log_date: day, ...said } as unknown as LogFields;
  const log = { key: randomId(), kind, id: id ?? undefined, fields };
  keepUnsent(log);
  await sendLog(log);
}

const deleteLog = (kind: LogKind, day: string, id: number): Promise<unknown> =>
  writeOptimistically(
    {
      send: () => orGone(accessTo(kind).remove(id)),
      changes: () => changesOf(kind, day, (logs) => logs.filter((log) => log.id !== id)),
      refetch: [accessTo(kind).dayKey(day)],
      thing: () => dayName(kind, day),
      failure: null,
      onSuccess: () => {
        count('remove_stat', kind, day);
        // Sent later, an edit that waits would bring it back as a new log.
        unsentLogs().forEach((unsent) => unsent.kind === kind && unsent.id === id && discardLog(unsent));
      },
      onError: (error) => showActionError(serverReason(error) ?? 'Failed to delete log.'),
    },
    id,
  );

type Moment = Date | string;

const useSaveLog = <Kind extends LogKind>(kind: Kind, day?: Moment) =>
  useMutation({ mutationFn: (log: NewOrChanged<Kind>) => saveLog(kind, localDate(day), log) });

const useDeleteLog = (kind: LogKind, day?: Moment) =>
  useMutation({ mutationFn: (id: number) => deleteLog(kind, localDate(day), id) });

/** Each writes to a day, today without one: with an `id` to that log, else a new one. */
export const useManageSkinRatingLog = (day?: Moment) => useSaveLog('skin_ratings', day);
export const useManageMoodLog = (day?: Moment) => useSaveLog('moods', day);
export const useManageNotesLog = (day?: Moment) => useSaveLog('notes', day);

export const useDeleteSkinRatingLog = (day?: Moment) => useDeleteLog('skin_ratings', day);
export const useDeleteMoodLog = (day?: Moment) => useDeleteLog('moods', day);
export const useDeleteNotesLog = (day?: Moment) => useDeleteLog('notes', day);
