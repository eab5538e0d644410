import { useMemo } from 'react';

import { useRoutineLogsScroll } from '@/routine-core/logs/logQueries';
import { knownLog, useUnsentMarks } from '@/routine-core/logs/unsentMarks';
import type { RoutineLog } from '@/server-access/endpoints/dailyLogs';
import { allRows } from '@/server-access/pagedQueries';

import { usePagesBackTo } from './usePagesBackTo';

/** What was due on a day and what of it was used; missing until the logs back to `wanted` have arrived. */
export function useLogOfDay(day: string, wanted: string): Partial<RoutineLog> | undefined {
  const query = useRoutineLogsScroll();
  const logs = useMemo(() => query.data && allRows(query.data), [query.data]);
  // All logs are compared, because the last page ends with logs that were written since it was fetched.
  const oldest = useMemo(
    () => logs?.reduce((first, { log_date }) => (log_date < first ? log_date : first), '9999'),
    [logs],
  );
  usePagesBackTo(wanted, oldest, query);
  useUnsentMarks(day);
  return logs && knownLog(day, logs.findLast(({ log_date }) => log_date === day) ?? {});
}
