import { readEntry, removeEntry, writeEntry } from '@/platform/storage/windowEntries';
import { sameAccount } from '@/server-access/accountScope';
import { createRoutine, getUserRoutines, type UserRoutine } from '@/server-access/endpoints/routines';
import { findLate } from '@/server-access/findLate';
import { hasSurelyFailed, statusOf } from '@/server-access/httpClient';
import { queryClient } from '@/server-access/queryClient';

import { userRoutinesKey } from './store/routineCache';

/** Stored while the creation of a routine has no answer. */
interface Unanswered {
  /** The id of the newest routine before it. */
  before: number;
  /** When the app gave up waiting for the answer; 0 after an answer that doesn't tell, such as a proxy's 502. */
  triedAt: number;
}
const unanswered = (name: string) => `unanswered-routine/${name}`;

const storedRoutines = async () => (await getUserRoutines()).data.user_routines ?? [];

/** Finds a routine of this name that was created although the answer was lost, or that is still being created. */
export async function findUnanswered(name: string): Promise<UserRoutine | undefined> {
  const earlier = readEntry<Unanswered>(unanswered(name), Infinity);
  if (!earlier) return undefined;
  const arrived = await findLate(earlier.triedAt, async () =>
    (await storedRoutines()).find(({ id, routineName }) => id > earlier.before && routineName === name),
  );
  removeEntry(unanswered(name));
  return arrived;
}

/** Creates a routine. Idempotent: when only the answer to an earlier try was lost, the stored routine is taken. */
export async function createRoutineOnce(fields: Parameters<typeof createRoutine>[0]): Promise<UserRoutine> {
  const name = fields.routineName ?? '';
  const arrived = await findUnanswered(name);
  if (arrived) return arrived;
  const known = queryClient.getQueryData<UserRoutine[]>(userRoutinesKey) ?? (await storedRoutines());
  const before = Math.max(0, ...known.map(({ id }) => id));
  const keep = (triedAt: number) => writeEntry<Unanswered>(unanswered(name), { before, triedAt });
  const stillHere = sameAccount();
  keep(Date.now());
  try {
    const { data } = await createRoutine(fields);
    removeEntry(unanswered(name));
    return data.data;
  } catch (error) {
    if (hasSurelyFailed(error)) removeEntry(unanswered(name));
    else if (stillHere()) keep(statusOf(error) ? 0 : Date.now());
    throw error;
  }
}
