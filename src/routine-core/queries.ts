import { queryOptions, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { create } from 'zustand';

import { userDetails } from '@/account/userDetails';
import { useTranslate } from '@/language/useTranslate';
import { onLogout } from '@/server-access/accountScope';
import {
  getUserRoutineById,
  getUserRoutineMigrationProductsById,
  getUserRoutines,
} from '@/server-access/endpoints/routines';
import { statusOf } from '@/server-access/httpClient';
import { specialIngredientsQuery } from '@/server-access/referenceQueries';

import { userRoutineKey, userRoutinesKey, withGivenName } from './store/routineCache';
import { useRoutineProductsStore } from './store/routineProductsStore';
import { followRoutine } from './routineWrites';
import { showRoutine, showRoutineAgain } from './store/unsavedChanges';

type RoutineId = number | string | null | undefined;

export const userRoutinesQuery = () =>
  queryOptions({
    queryKey: userRoutinesKey,
    queryFn: async () => ((await getUserRoutines()).data.user_routines ?? []).map(withGivenName),
  });

export const userRoutineQuery = (id: number | string) =>
  queryOptions({
    queryKey: userRoutineKey(id),
    queryFn: async () => withGivenName((await getUserRoutineById(id)).data.data),
  });

const useRoutine = (id: RoutineId) => useQuery({ ...userRoutineQuery(id ?? ''), enabled: Boolean(id) });

/** The products of a routine from the Kelvra program that the user can take over. */
export const useKelvraRoutineProducts = (routine_id: number) =>
  useQuery({
    queryKey: ['routine_kelvra', routine_id],
    queryFn: async () => (await getUserRoutineMigrationProductsById(routine_id)).data.data.products ?? [],
    enabled: Boolean(routine_id),
  });

const useCurrentRoutineId = () => userDetails((user) => user.current_routine_id);

/** The user's routines without their products. */
export const useGetUserRoutines = () =>
  useQuery({ ...userRoutinesQuery(), enabled: useCurrentRoutineId() !== undefined });

export function useGetRoutineNameById(id: RoutineId): string {
  const t = useTranslate();
  return useRoutine(id).data?.routineName || t('walkthrough.routine_builder.title');
}

/** The routines that open screens have put in the place of the current one; that of the uppermost screen counts. */
const viewedRoutines = create<{ ids: readonly number[] }>()(() => ({ ids: [] }));
onLogout(() => viewedRoutines.setState({ ids: [] }));

/** Keeps a routine in the store while its screen is mounted; without an id, the store stays as it is. */
export function useRoutineStateManager(id: number | undefined) {
  useEffect(() => {
    if (id === undefined) return undefined;
    viewedRoutines.setState(({ ids }) => ({ ids: [...ids, id] }));
    return () =>
      viewedRoutines.setState(({ ids }) => ({
        ids: ids.filter((_, place) => place !== ids.lastIndexOf(id)),
      }));
  }, [id]);
  return useRoutine(id);
}

/**
 * Puts the routine of the uppermost screen into the store, by default the current one. Every product row looks there
 * whether the routine has its product.
 */
export function useKeepRoutineInStore(): void {
  const current = useCurrentRoutineId();
  const { data: routine } = useRoutine(viewedRoutines(({ ids }) => ids.at(-1)) ?? current);
  useEffect(() => {
    if (routine) showRoutine(routine);
  }, [routine]);

  const followed = useRoutine(current);
  // Unfollows a routine that was deleted on another phone, or each start would ask for it again.
  const isGone = !followed.data && statusOf(followed.error) === 404;
  useEffect(() => {
    if (isGone) userDetails.getState().changeState({ current_routine_id: null });
  }, [isGone]);

  const { data: specialIngredients } = useQuery({ ...specialIngredientsQuery(), enabled: false });
  useEffect(() => {
    if (specialIngredients) showRoutineAgain();
  }, [specialIngredients]);
}

/**
 * The products of a routine, by default of the one in the store; undefined until they have loaded, as after a reload.
 */
export function useShownProducts(id?: number) {
  const own = useRoutineStateManager(id);
  const current = useCurrentRoutineId();
  const products = useRoutineProductsStore((routine) => routine.products);
  const shown = useRoutineProductsStore((routine) => routine.routine_id);
  const inStore = useRoutine(shown ?? current);
  if (id !== undefined) return { ...own, data: shown === id ? products : undefined };
  return { ...inStore, data: shown !== null || current === null ? products : undefined };
}

/** The routine that the user follows, and how to follow another. */
export function useManageCurrentRoutine(): [RoutineId, (id: RoutineId) => Promise<void>] {
  return [useCurrentRoutineId(), followRoutine];
}
