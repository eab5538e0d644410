import { queryOptions, useQuery } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';

import { userDetails } from '@/app-shell/user/userDetails';
import { sameAccount } from '@/server-access/accountScope';
import {
  getUserRoutineById,
  getUserRoutineMigrationProductsById,
  getUserRoutines,
  type UserRoutine,
} from '@/server-access/endpoints/routines';
import { queryClient } from '@/server-access/queryClient';
import { specialIngredientsQuery } from '@/server-access/referenceQueries';

import { userRoutineKey, userRoutinesKey } from './routineCache';
import { useRoutineProductsStore } from './routineProductsStore';
import { followRoutine } from './routineWrites';
import { showRoutine, showRoutineAgain } from './unsavedChanges';

type RoutineId = number | string | null | undefined;

export const userRoutinesQuery = () =>
  queryOptions({
    queryKey: userRoutinesKey,
    queryFn: async () => (await getUserRoutines()).data.user_routines ?? [],
  });

export const userRoutineQuery = (id: number | string) =>
  queryOptions({
    queryKey: userRoutineKey(id),
    queryFn: async () => (await getUserRoutineById(id)).data.data,
  });

const useRoutine = (id: RoutineId) => useQuery({ ...userRoutineQuery(id ?? ''), enabled: Boolean(id) });

/** What a routine of the Kelvra program lists beside its products: they can be taken over. */
export const useKelvraRoutineProducts = (routine_id: number) =>
  useQuery({
    queryKey: ['routine_kelvra', routine_id],
    queryFn: async () => (await getUserRoutineMigrationProductsById(routine_id)).data.data.products ?? [],
    enabled: Boolean(routine_id),
  });

const useCurrentRoutineId = () => userDetails((user) => user.current_routine_id);

const isSame = (one: RoutineId, other: RoutineId) => String(one) === String(other);

function useShowRoutine(routine: UserRoutine | undefined) {
  useEffect(() => {
    if (routine) showRoutine(routine);
  }, [routine]);
}

/** The user's routines without their products. */
export const useGetUserRoutines = () =>
  useQuery({ ...userRoutinesQuery(), enabled: useCurrentRoutineId() !== undefined });

export function useGetRoutineById(id: RoutineId) {
  const query = useRoutine(id);
  useShowRoutine(query.data);
  return query;
}

export const useGetRoutineNameById = (id: RoutineId): string =>
  useRoutine(id).data?.routineName || 'Routine Builder';

/**
 * Loads a routine into the store, the user's current one without an id. A screen that showed another one puts the
 * current one back when it closes.
 */
export function useRoutineStateManager(viewed?: RoutineId) {
  const current = useCurrentRoutineId();
  const shown = viewed || current;
  const query = useRoutine(shown);
  useShowRoutine(query.data);

  const latest = useRef(viewed);
  useEffect(() => void (latest.current = viewed), [viewed]);
  useEffect(() => () => void putCurrentRoutineBack(latest.current), []);

  return {
    query,
    routineData: query.data,
    routine_id: shown,
    isDefaultRoutine: Boolean(shown) && isSame(shown, current),
  };
}

/**
 * Keeps the current routine in the store while no screen shows another one: every product on the screen asks
 * whether it is in it.
 */
export function useKeepCurrentRoutine(): void {
  const { data: routine } = useRoutine(useCurrentRoutineId());
  const shown = useRoutineProductsStore((store) => store.routineDetails.id);
  useEffect(() => {
    if (routine && (shown === undefined || shown === routine.id)) showRoutine(routine);
  }, [routine, shown]);

  const { data: specialIngredients } = useQuery({ ...specialIngredientsQuery(), enabled: false });
  useEffect(() => {
    if (specialIngredients) showRoutineAgain();
  }, [specialIngredients]);
}

async function putCurrentRoutineBack(left: RoutineId): Promise<void> {
  const { current_routine_id: current } = userDetails.getState();
  if (!left || !current || isSame(left, current)) return;
  const stillHere = sameAccount();
  try {
    const routine = await queryClient.fetchQuery(userRoutineQuery(current));
    // Another one may have been opened meanwhile.
    const { id } = useRoutineProductsStore.getState().routineDetails;
    if (stillHere() && (id === undefined || isSame(id, left))) showRoutine(routine);
  } catch (error) {
    console.warn('Error fetching default routine:', error);
  }
}

/** The routine that the user follows, and how to follow another. */
export function useManageCurrentRoutine(): [RoutineId, (id: RoutineId) => Promise<void>] {
  return [useCurrentRoutineId(), followRoutine];
}
