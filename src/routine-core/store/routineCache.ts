import type { UserRoutine } from '@/server-access/endpoints/routines';
import { entryOf } from '@/server-access/outbox/entries';

/** The user's routines without their products. */
export const userRoutinesKey = ['userRoutines'] as const;

/** One routine with its products. */
export const userRoutineKey = (id: number | string) => ['userRoutines', String(id)] as const;

/** All writes to one routine go through this queue, one after the other. */
export const routineQueue = (routine: number): string => `routine ${routine}`;

/** The outbox kind of the routines' names; the key of an entry is the routine's id. */
export const kindOfNames = 'routineNames';

export interface RoutineUpdate {
  routine_id: number;
  data: Partial<Pick<UserRoutine, 'routineName'>>;
}

/** A routine as its user calls it, also while the server has yet to hear of the name. */
export const withGivenName = <Routine extends UserRoutine>(routine: Routine): Routine => ({
  ...routine,
  ...entryOf<RoutineUpdate>(kindOfNames, String(routine.id))?.content.data,
});
