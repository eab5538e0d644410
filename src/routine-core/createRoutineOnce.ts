import { onLogout } from '@/server-access/accountScope';
import { createRoutine, getUserRoutines, type UserRoutine } from '@/server-access/endpoints/routines';
import { statusOf } from '@/server-access/httpClient';
import { queryClient } from '@/server-access/queryClient';

import { userRoutinesKey } from './store/routineCache';

/** By the name of a routine whose making was never answered: the newest routine that there was before. */
const unanswered = new Map<string, number>();
onLogout(() => unanswered.clear());

const storedRoutines = async () => (await getUserRoutines()).data.user_routines ?? [];

/** The routine of this name that was made although nobody answered. */
export async function findUnanswered(name: string): Promise<UserRoutine | undefined> {
  const before = unanswered.get(name);
  if (before === undefined) return undefined;
  const routines = await storedRoutines();
  unanswered.delete(name);
  return routines.find(({ id, routineName }) => id > before && routineName === name);
}

/** Makes a routine. When only the answer to an earlier try was lost, that routine is taken: a second would be a twin. */
export async function createRoutineOnce(fields: Parameters<typeof createRoutine>[0]): Promise<UserRoutine> {
  const name = fields.routineName ?? '';
  const arrived = await findUnanswered(name);
  if (arrived) return arrived;
  const known = queryClient.getQueryData<UserRoutine[]>(userRoutinesKey) ?? (await storedRoutines());
  try {
    return (await createRoutine(fields)).data.data;
  } catch (error) {
    if (statusOf(error) === undefined) unanswered.set(name, Math.max(0, ...known.map(({ id }) => id)));
    throw error;
  }
}
