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
  // Not while a screen has put another routine into the store, nor while the lists are yesterday's, right after
  // midnight.
  const isCurrent = shown !== undefined && shown === Number(current);
  const isOfToday = [...lists.amList, ...lists.pmList].every(({ log_date }) => log_date === today);
  useEffect(() => {
    if (isSuccess && isCurrent && isOfToday) followPlan(today, lists);
  }, [isSuccess, isCurrent, isOfToday, today, lists]);
}
