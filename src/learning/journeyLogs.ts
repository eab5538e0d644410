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

/** What the user has logged in the course of the guided program, one kind of it. */
export const useJourneyLogs = <List extends JourneyList>(list: List) =>
  useQuery({
    ...journeyLogsQuery(),
    // An account from before the program has none.
    select: (logs): NonNullable<JourneyLogs[List]> => logs[list] ?? ([] as never),
  });

/** Which products were used on each day, page by page. */
export const useRoutineHistory = () =>
  useInfiniteQuery({
    queryKey: ['journey_logs', 'routines'],
    queryFn: async ({ pageParam }) => (await getRoutineHistory(pageParam)).data,
    initialPageParam: 1,
    getNextPageParam: ({ meta: { pagination } }, _, page) =>
      page < (pagination.pageCount ?? 0) ? page + 1 : undefined,
    select: allRows,
    // Today's routine is still being added to it.
    staleTime: 60_000,
  });
