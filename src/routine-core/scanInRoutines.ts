import { useQueries } from '@tanstack/react-query';

import { deleteRoutineProduct, type UserRoutine } from '@/server-access/endpoints/routines';
import { orGone } from '@/server-access/httpClient';

import { useGetUserRoutines, userRoutineQuery } from './queries';
import { inTurnOf, refreshRoutine } from './store/unsavedChanges';

const placesOf = (scan: number, { routine_products = [] }: UserRoutine) =>
  routine_products.filter(
    ({ product_scan, product_scan_id }) => (product_scan?.id ?? product_scan_id) === scan,
  );

/** The user's routines that hold a scan; undefined while a routine is loading, since it may hold the scan, too. */
export function useRoutinesWithScan(scan: number): UserRoutine[] | undefined {
  const { data: routines = [], isFetching } = useGetUserRoutines();
  return useQueries({
    queries: routines.map(({ id }) => userRoutineQuery(id)),
    combine: (answers) =>
      isFetching || answers.some((answer) => answer.isFetching)
        ? undefined
        : answers.flatMap(({ data }) => (data && placesOf(scan, data).length > 0 ? data : [])),
  });
}

export async function removeScanFrom(routines: readonly UserRoutine[], scan: number): Promise<void> {
  const removals = routines.flatMap((routine) =>
    placesOf(scan, routine).map(async ({ id }) => {
      await inTurnOf(routine.id, () => orGone(deleteRoutineProduct(id)));
      refreshRoutine(routine.id);
    }),
  );
  await Promise.all(removals);
}
