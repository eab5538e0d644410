import { t } from '@/language/t';
import { useMutation, type InfiniteData } from '@tanstack/react-query';

import { userDetails } from '@/account/userDetails';
import { localDate } from '@/platform/clock/dayClock';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { notStored } from '@/routine-core/store/routineChanges';
import { useRoutineProductsStore } from '@/routine-core/store/routineProductsStore';
import type { DailyLog } from '@/server-access/endpoints/dailyLogs';
import { orGone, statusOf } from '@/server-access/httpClient';
import { shownReason } from '@/server-access/shownReason';
import { createOutbox } from '@/server-access/outbox/createOutbox';
import { changeOf, type CacheChange } from '@/server-access/pendingChanges';
import { queryClient } from '@/server-access/queryClient';
import { showActionError } from '@/server-access/toasts/toasts';
import { writeOptimistically } from '@/server-access/useOptimisticWrite';

import { accessTo, type LogFields, type LogKind, type LogKinds } from './logKinds';
import { readDayLogs, type LogPage } from './logQueries';
import { words } from './words';

type Change = (logs: DailyLog[]) => DailyLog[];

/** The same optimistic change for a day's list and for the pages of all logs; a new log goes onto the first page. */
const changesOf = (kind: LogKind, day: string, change: Change, isNew = false): CacheChange[] => [
  changeOf<DailyLog[]>(accessTo(kind).dayKey(day), change),
  changeOf<InfiniteData<LogPage<DailyLog>>>(accessTo(kind).pagesKey, (cached) => ({
    ...cached,
    pages: cached.pages.map((page, number) =>
      isNew && number > 0 ? page : { ...page, data: change(page.data) },
    ),
  })),
];

/**
 * Names the queue for writes to a day's logs: each write may need an id that the server assigned in the one before.
 */
const queueOf = (kind: LogKind, day: string) => `${kind} of ${day}`;

const count = (change: 'add_stat' | 'remove_stat', kind: LogKind, day: string) =>
  inBackground(useRoutineProductsStore.getState()[change](kind, undefined, day), 'A log was not counted');

/** A log as the user has entered it. */
export interface SaidLog {
  kind: LogKind;
  /** The id of the log that is being changed; missing for a new one. */
  id?: number;
  fields: LogFields;
}

const isSame = (log: object, fields: object) =>
  Object.entries(fields).every(
    ([field, value]) => JSON.stringify(log[field as never]) === JSON.stringify(value),
  );

export const saidLogs = createOutbox<SaidLog, DailyLog>({
  kind: 'dailyLogs',
  async send({ kind, id, fields }) {
    const { create, update } = accessTo(kind);
    const body = { user_id: userDetails.getState().user_strapi_id ?? undefined, ...fields };
    try {
      if (id !== undefined) {
        await update(id, body);
        return { ...body, id } as DailyLog;
      }
    } catch (error) {
      // A 404 means that another phone has deleted the log, so the edit is saved as a new one.
      if (statusOf(error) !== 404) throw error;
    }
    return (await create(body)).data.data;
  },
  findSent: async ({ kind, fields }) =>
    (await readDayLogs(kind, fields.log_date)).filter((log) => isSame(log, fields)),
  async findEarlier({ kind, id, fields }) {
    const day = fields.log_date;
    const known =
      queryClient.getQueryData<DailyLog[]>(accessTo(kind).dayKey(day)) ?? (await readDayLogs(kind, day));
    return known.filter((log) => log.id !== id && isSame(log, fields));
  },
  queue: ({ kind, fields }) => queueOf(kind, fields.log_date),
  changes: ({ kind, id, fields }, answer) =>
    changesOf(
      kind,
      fields.log_date,
      (logs) =>
        id === undefined
          ? [{ id: notStored, ...fields, ...answer } as DailyLog, ...logs]
          : logs.map((log) => (log.id === id ? { ...log, ...fields } : log)),
      id === undefined,
    ),
  // Fetches the day again, because another phone may have logged something as well.
  refetch: ({ kind, fields }) => [accessTo(kind).dayKey(fields.log_date)],
  onSuccess: (_, { kind, id, fields }) => id === undefined && count('add_stat', kind, fields.log_date),
});

/** Logs that the server has refused, or that never reached it. */
export const useRefusedLogs = (kind: LogKind) =>
  saidLogs.useAll().filter(({ content, isRefused }) => isRefused && content.kind === kind);

type NewOrChanged<Kind extends LogKind> = Omit<LogKinds[Kind], keyof DailyLog> & { id?: number | null };

function saveLog<Kind extends LogKind>(kind: Kind, day: string, { id, ...said }: NewOrChanged<Kind>) {
  const fields = { log_date: day, ...said } as unknown as LogFields;
  // The same key replaces an earlier edit of this log that is still in the outbox.
  const key = id ? `${kind}-${id}` : undefined;
  return saidLogs.add({ kind, id: id ?? undefined, fields }, { key });
}

const deleteLog = (kind: LogKind, day: string, id: number): Promise<unknown> =>
  writeOptimistically(
    {
      send: () => orGone(accessTo(kind).remove(id)),
      changes: () => changesOf(kind, day, (logs) => logs.filter((log) => log.id !== id)),
      refetch: [accessTo(kind).dayKey(day)],
      queue: () => queueOf(kind, day),
      failure: null,
      onSuccess: () => {
        count('remove_stat', kind, day);
        // Discards an unsent edit of this log, which would create the log again.
        saidLogs.discard(`${kind}-${id}`);
      },
      onError: (error) => showActionError(shownReason(error) ?? t(words.logNotDeleted)),
    },
    id,
  );

type Moment = Date | string;

const useSaveLog = <Kind extends LogKind>(kind: Kind, day?: Moment) =>
  useMutation({ mutationFn: (log: NewOrChanged<Kind>) => saveLog(kind, localDate(day), log) });

const useDeleteLog = (kind: LogKind, day?: Moment) =>
  useMutation({ mutationFn: (id: number) => deleteLog(kind, localDate(day), id) });

/** Hooks that save a log of a day, by default today's. With an `id` they change that log, otherwise they add one. */
export const useManageSkinRatingLog = (day?: Moment) => useSaveLog('skin_ratings', day);
export const useManageMoodLog = (day?: Moment) => useSaveLog('moods', day);
export const useManageNotesLog = (day?: Moment) => useSaveLog('notes', day);

export const useDeleteSkinRatingLog = (day?: Moment) => useDeleteLog('skin_ratings', day);
export const useDeleteMoodLog = (day?: Moment) => useDeleteLog('moods', day);
export const useDeleteNotesLog = (day?: Moment) => useDeleteLog('notes', day);
