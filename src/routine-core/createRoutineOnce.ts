import { readEntry, removeEntry, writeEntry } from '@/platform/storage/windowEntries';
import { createRoutine, getUserRoutines, type UserRoutine } from '@/server-access/endpoints/routines';
import { statusOf } from '@/server-access/httpClient';
import { queryClient } from '@/server-access/queryClient';

import { userRoutinesKey } from './store/routineCache';

/** Storage key while the creation of a routine has no answer. The value is the id of the newest routine before it. */
const unanswered = (name: string) => `unanswered/${name}`;

const storedRoutines = async () => (await getUserRoutines()).data.user_routines ?? [];

/** Finds a routine of this name that was created although the answer was lost. */
export async function findUnanswered(name: string): Promise<UserRoutine | undefined> {
  const before = readEntry<number>(unanswered(name), Infinity);
  if (before === undefined) return undefined;
  const routines = await storedRoutines();
  removeEntry(unanswered(name));
  return routines.find(({ id, routineName }) => id > before && routineName === name);
}

/** Creates a routine. Idempotent: when only the answer to an earlier try was lost, the stored routine is taken. */
export async function createRoutineOnce(fields: Parameters<typeof createRoutine>[0]): Promise<UserRoutine> {
  const name = fields.routineName ?? '';
  const arrived = await findUnanswered(name);
  if (arrived) return arrived;
  const known = queryClient.getQueryData<UserRoutine[]>(userRoutinesKey) ?? (await storedRoutines());
  writeEntry(unanswered(name), Math.max(0, ...known.map(({ id }) => id)));
  try {
    const { data } = await createRoutine(fields);
    removeEntry(unanswered(name));
    return data.data;
  } catch (error) {
    if (statusOf(error) !== undefined) removeEntry(unanswered(name));
    throw error;
  }
}
