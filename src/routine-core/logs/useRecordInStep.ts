import { useEffect } from 'react';

import { userDetails } from '@/account/userDetails';

import { useRoutineProductsStore } from '../store/routineProductsStore';
import { useGetOrCreateTrackerLogToday } from './logQueries';
import { followPlan } from './markWrites';

/** Keeps today's record in step with the routine that the user follows. */
export function useRecordInStep(today: string): void {
  const lists = useRoutineProductsStore((routine) => routine.products_for_today);
  const shown = useRoutineProductsStore(({ routineDetails }) => routineDetails.id);
  const current = userDetails(({ current_routine_id }) => current_routine_id);
  const { isSuccess } = useGetOrCreateTrackerLogToday(today, true);
  // A screen may have another routine in the store, and right after midnight the lists are still yesterday's.
  const isCurrent = shown !== undefined && shown === Number(current);
  const isOfToday = [...lists.amList, ...lists.pmList].every(({ log_date }) => log_date === today);
  useEffect(() => {
    if (isSuccess && isCurrent && isOfToday) followPlan(today, lists);
  }, [isSuccess, isCurrent, isOfToday, today, lists]);
}
