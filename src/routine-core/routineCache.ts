import type { UserRoutine } from '@/server-access/endpoints/routines';
import { queryClient } from '@/server-access/queryClient';

/** The user's routines without their products. */
export const userRoutinesKey = ['userRoutines'] as const;

/** One routine with its products. */
export const userRoutineKey = (id: number | string) => ['userRoutines', String(id)] as const;

export const cachedRoutine = (id: number | string) =>
  queryClient.getQueryData<UserRoutine>(userRoutineKey(id));
