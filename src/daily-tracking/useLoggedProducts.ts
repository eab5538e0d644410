import { useMemo } from 'react';

import { useRoutineLogsScroll } from '@/routine-core/logs/logQueries';
import { reconstructProductDataFromLog, type LoggedProduct } from '@/routine-core/logs/routineLog';
import { allRows } from '@/server-access/pagedQueries';

import { usePagesBackTo } from './usePagesBackTo';

/** What was due on a day and what of it was used; missing until the logs back to `wanted` have arrived. */
export function useLoggedProducts(day: string, wanted: string): LoggedProduct[] | undefined {
  const query = useRoutineLogsScroll();
  const logs = useMemo(() => query.data && allRows(query.data), [query.data]);
  // The newest log can stand last, behind those that were fetched.
  const oldest = useMemo(
    () => logs?.reduce((first, { log_date }) => (log_date < first ? log_date : first), '9999'),
    [logs],
  );
  usePagesBackTo(wanted, oldest, query);
  return useMemo(() => {
    const ofDay = logs?.filter(({ log_date }) => log_date === day);
    return (reconstructProductDataFromLog(ofDay) || {})[day];
  }, [logs, day]);
}
