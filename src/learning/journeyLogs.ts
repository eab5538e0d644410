import { queryOptions, useQuery } from '@tanstack/react-query';

import { getAllProgramLogs, type JourneyLogs } from '@/server-access/endpoints/learningLogs';

const journeyLogsQuery = () =>
  queryOptions({
    queryKey: ['journey_logs'],
    queryFn: async () => (await getAllProgramLogs()).data,
    // Cached for a minute only, because today's routine is still being added to it; not shorter, because the answer
    // is large.
    staleTime: 60_000,
  });

type JourneyList = Exclude<keyof JourneyLogs, 'id'>;

/** What the user has logged in the course of the guided program, one kind of it. */
export const useJourneyLogs = <List extends JourneyList>(list: List) =>
  useQuery({
    ...journeyLogsQuery(),
    // An account from before the program has none.
    select: (logs): NonNullable<JourneyLogs[List]> => logs[list] ?? ([] as never),
  });
