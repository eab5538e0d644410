import { readEntry, removeEntry, writeEntry } from '@/platform/storage/windowEntries';
import { createRoutine, getUserRoutines, type UserRoutine } from '@/server-access/endpoints/routines';
import { statusOf } from '@/server-access/httpClient';
import { queryClient } from '@/server-access/queryClient';

import { userRoutinesKey } from './store/routineCache';

/** Of a routine whose making wasn't answered, also because of a reload: the newest one that there was before it. */
const unanswered = (name: string) => `unanswered/${name}`;

const storedRoutines = async () => (await getUserRoutines()).data.user_routines ?? [];

/** The routine of this name that was made although nobody answered. */
export async function findUnanswered(name: string): Promise<UserRoutine | undefined> {
  const before = readEntry<number>(unanswered(name), Infinity);
  if (before === undefined) return undefined;
  const routines = await storedRoutines();
  removeEntry(unanswered(name));
  return routines.find(({ id, routineName }) => id > before && routineName === name);
}

/** Makes a routine. When only the answer to an earlier try was lost, that routine is taken: a second would be a twin. */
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
