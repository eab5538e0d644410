import {
  infiniteQueryOptions,
  queryOptions,
  useInfiniteQuery,
  useMutation,
  useQuery,
} from '@tanstack/react-query';
import { useEffect } from 'react';

import { useUserId, useUserUID } from '@/account/userHooks';
import { localDate } from '@/platform/clock/dayClock';
import { useToday } from '@/platform/clock/useToday';
import { storage } from '@/platform/storage/storage';
import { getRoutineLogByDate } from '@/server-access/endpoints/dailyLogs';
import { queryClient } from '@/server-access/queryClient';
import { wasCancelled } from '@/server-access/reading';

import { routineLogKey } from './dayRecord';
import {
  createRoutineLog,
  followRoutineLog,
  readRoutineLog,
  routineLogPagesKey,
  saveRoutineLog,
  type RoutineLogFields,
  type RoutineLogPage,
} from './logWrites';
import { useRoutineProductsStore } from '../store/routineProductsStore';

const pageSize = 31;

export const routineLogQuery = (date: string) =>
  queryOptions({
    queryKey: routineLogKey(date),
    queryFn: async (request) => {
      const log = await readRoutineLog(date);
      // Ticking a product cancels the request, whose answer would lack the tick.
      if (!wasCancelled(request)) followRoutineLog(date, log);
      return log;
    },
  });

/** The log of a day, today without one; a missing log is made unless `noCreate` forbids it. */
export function useGetOrCreateTrackerLogToday(date?: Date | string, noCreate = false) {
  const day = localDate(date);
  const query = useQuery({ ...routineLogQuery(day), enabled: Boolean(useUserId()) });
  const { data, isFetching } = query;
  const isMissing = data !== undefined && Object.keys(data).length === 0;
  useEffect(() => {
    if (isMissing && !isFetching && !noCreate) void createRoutineLog(day);
  }, [isMissing, isFetching, noCreate, day]);
  return query;
}

/** Saves the log of a day, today without one. */
export function useManageRoutineLog(date?: Date | string) {
  return useMutation({
    mutationFn: (log: Partial<RoutineLogFields>) => saveRoutineLog({ log_date: localDate(date), ...log }),
  });
}

/** A copy on the device of what was used on each day. */
export function create_local_storage_entry_from_dict(entries: Record<string, string>): void {
  for (const [key, value] of Object.entries(entries)) {
    if (storage.getString(key) !== value) storage.set(key, value);
  }
}

const routineLogPagesQuery = (user_id: number | null) =>
  infiniteQueryOptions({
    queryKey: routineLogPagesKey,
    queryFn: async ({ pageParam: page }): Promise<RoutineLogPage> => {
      const asked = Date.now();
      const { data } = (await getRoutineLogByDate({ user_id, page, pageSize }, 'basic')).data;
      const rows = data ?? [];
      // These logs may be newer than the one on the home screen, and have marks from another phone: home follows them.
      for (const log of rows) {
        const { dataUpdatedAt = 0 } = queryClient.getQueryState(routineLogKey(log.log_date)) ?? {};
        if (dataUpdatedAt > 0 && dataUpdatedAt < asked) followRoutineLog(log.log_date, log);
      }
      const used = rows.filter(({ routine_log }) => routine_log !== null && routine_log !== undefined);
      create_local_storage_entry_from_dict(
        Object.fromEntries(
          used.map(({ log_date, routine_log }) => [`@routine_log.${log_date}`, JSON.stringify(routine_log)]),
        ),
      );
      return { data: rows, fetched: rows.length, pageParam: page + 1 };
    },
    initialPageParam: 1,
    getNextPageParam: ({ fetched, pageParam }) => (fetched < pageSize ? undefined : pageParam),
  });

/** All logs of the user page by page, newest first. */
export function useRoutineLogsScroll() {
  const user_id = useUserId();
  return useInfiniteQuery({ ...routineLogPagesQuery(user_id), enabled: Boolean(user_id) });
}

export const dayCountersKey = ['dayCounters'] as const;

/** Reads the counters of a day into the routine's store; the query itself only tells how the reading went. */
export function useDayCounters(date: string) {
  const uid = useUserUID();
  return useQuery({
    queryKey: [...dayCountersKey, uid, date],
    queryFn: async () => {
      await useRoutineProductsStore.getState().init_stats(date, uid!);
      return date;
    },
    enabled: Boolean(uid),
    // Never cached, because the store only holds one day: after a trip to tomorrow's time zone, today is read again.
    gcTime: 0,
  });
}

/** Today's date. When it changes, today's lists and counters in the store follow. */
export function useDateChangeMonitor(): string {
  const today = useToday();
  useDayCounters(today);
  useEffect(() => useRoutineProductsStore.getState().refreshProductsForDate(today), [today]);
  return today;
}
