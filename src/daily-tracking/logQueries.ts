import { infiniteQueryOptions, queryOptions, useInfiniteQuery, useQuery } from '@tanstack/react-query';

import { userDetails } from '@/account/userDetails';
import { useUserId } from '@/account/userHooks';
import { localDate } from '@/platform/clock/dayClock';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { useRoutineProductsStore } from '@/routine-core/store/routineProductsStore';
import type { NoteLog } from '@/server-access/endpoints/dailyLogs';
import { wasCancelled, type Reading } from '@/server-access/reading';
import { allRows } from '@/server-access/pagedQueries';

import { logAccess, type LogKind, type LogKinds } from './logKinds';

type Moment = Date | string;

const pageSize = 31;

/** The logs of a day, newest first. */
export async function readDayLogs<Kind extends LogKind>(kind: Kind, day: string): Promise<LogKinds[Kind][]> {
  const { user_strapi_id: user_id } = userDetails.getState();
  return (await logAccess[kind].read({ user_id, today: day }, 'today')).data.data;
}

export const dayLogsQuery = <Kind extends LogKind>(kind: Kind, day: string) =>
  queryOptions({
    queryKey: logAccess[kind].dayKey(day),
    queryFn: async (request) => {
      const logs = await readDayLogs(kind, day);
      // An optimistic write cancels this request: its answer lacks the new log, and must not be counted.
      if (!wasCancelled(request)) {
        const { add_stat } = useRoutineProductsStore.getState();
        inBackground(add_stat(kind, logs.length, day), 'The logs of a day were not counted');
      }
      return logs;
    },
  });

export interface LogPage<Log> {
  data: Log[];
  /** The number of logs that the server sent, to find the last page: `data` also changes with optimistic writes. */
  fetched: number;
  /** The number of the next page. */
  pageParam: number;
}

const logPagesQuery = <Kind extends LogKind>(kind: Kind, user_id: number | null) =>
  infiniteQueryOptions({
    queryKey: logAccess[kind].pagesKey,
    queryFn: async ({ pageParam: page }): Promise<LogPage<LogKinds[Kind]>> => {
      const { data } = (await logAccess[kind].read({ user_id, page, pageSize }, 'basic')).data;
      return { data, fetched: data.length, pageParam: page + 1 };
    },
    initialPageParam: 1,
    getNextPageParam: ({ fetched, pageParam }) => (fetched < pageSize ? undefined : pageParam),
  });

function useDayLogs<Kind extends LogKind>(kind: Kind, day?: Moment, isEnabled = true) {
  const isKnown = useUserId() !== null;
  return useQuery({ ...dayLogsQuery(kind, localDate(day)), enabled: isEnabled && isKnown });
}

/** The rows of all pages that were read. */
function useLogPages<Kind extends LogKind>(kind: Kind, isEnabled = true) {
  const user_id = useUserId();
  return useInfiniteQuery({
    ...logPagesQuery(kind, user_id),
    select: allRows,
    enabled: isEnabled && user_id !== null,
  });
}

/** The logs of a day, by default today's. */
export const useGetSkinRatingLogToday = (day?: Moment) => useDayLogs('skin_ratings', day);
export const useGetMoodLogToday = (day?: Moment) => useDayLogs('moods', day);
export const useGetNotesLogToday = (day?: Moment) => useDayLogs('notes', day);

export const useSkinRatingScroll = (isEnabled?: boolean) => useLogPages('skin_ratings', isEnabled);
export const useMoodScroll = (isEnabled?: boolean) => useLogPages('moods', isEnabled);
export const useNotesScroll = (isEnabled?: boolean) => useLogPages('notes', isEnabled);

/** A note of a day, by default today's; null without an id, or when there is no note with this id. */
export function useGetNotesLogById(id: number | null | undefined, day?: Moment): Reading<NoteLog | null> {
  const { data, failureReason, refetch } = useDayLogs('notes', day, Boolean(id));
  const note = id ? data && (data.find((other) => other.id === id) ?? null) : null;
  return { data: note, failureReason, refetch };
}
