import { queryOptions, useInfiniteQuery, useQuery } from '@tanstack/react-query';

import {
  getAllProgramLogs,
  getRoutineHistory,
  type JourneyLogs,
} from '@/server-access/endpoints/learningLogs';
import { allRows } from '@/server-access/pagedQueries';

const journeyLogsQuery = () =>
  queryOptions({
    queryKey: ['journey_logs'],
    queryFn: async () => (await getAllProgramLogs()).data,
  });

type JourneyList = Exclude<keyof JourneyLogs, 'id'>;

/** One kind of the logs that the user kept in the guided program. */
export const useJourneyLogs = <List extends JourneyList>(list: List) =>
  useQuery({
    ...journeyLogsQuery(),
    // Accounts that are older than the program have no such logs.
    select: (logs): NonNullable<JourneyLogs[List]> => logs[list] ?? ([] as never),
  });

/** The products used on each day, page by page. */
export const useRoutineHistory = () =>
  useInfiniteQuery({
    queryKey: ['journey_logs', 'routines'],
    queryFn: async ({ pageParam }) => (await getRoutineHistory(pageParam)).data,
    initialPageParam: 1,
    getNextPageParam: ({ meta: { pagination } }, _, page) =>
      page < (pagination.pageCount ?? 0) ? page + 1 : undefined,
    select: allRows,
    // Today's routine still changes, so the history gets stale after a minute.
    staleTime: 60_000,
  });
