import { onLogout, sameAccount } from '@/server-access/accountScope';
import type { UserRoutine } from '@/server-access/endpoints/routines';
import { statusOf } from '@/server-access/httpClient';
import { shownReason } from '@/server-access/shownReason';
import { inTurn } from '@/server-access/inTurn';
import { refetchAfterChanges } from '@/server-access/pendingChanges';
import { offerToSendAgain, withdrawOffer } from '@/server-access/refusedWrites';
import { showActionError } from '@/server-access/toasts/toasts';

import { userRoutineKey } from './routineCache';
import { useRoutineProductsStore } from './routineProductsStore';

/** What the routine on the screen shows and the server doesn't have: on its way, or refused. */
interface UnsavedChange {
  routine: number;
  show: () => void;
}

/** By the name of what was changed: of two changes to one thing the later one counts. */
const unsaved = new Map<string, UnsavedChange>();
onLogout(() => unsaved.clear());

let shown: UserRoutine | undefined;
onLogout(() => (shown = undefined));

/** Puts a routine as the server knows it on the screen, with what the user has changed since. */
export function showRoutine(routine: UserRoutine): void {
  const { routineDetails, setRoutine } = useRoutineProductsStore.getState();
  // Whoever could not wait for it has put it there already; what was changed since is newer.
  if (routine === shown && routine.id === routineDetails.id) return;
  shown = routine;
  setRoutine(routine);
  for (const change of unsaved.values()) if (change.routine === routine.id) change.show();
}

/** What is known of ingredients has changed: the routine on the screen is worked out anew. */
export function showRoutineAgain(): void {
  const routine = shown;
  shown = undefined;
  if (routine && routine.id === useRoutineProductsStore.getState().routineDetails.id) showRoutine(routine);
}

/** Keeps a change on the screen through every load of its routine, until it is called off or made anew. */
export function keepShown(thing: string, change: UnsavedChange): () => void {
  // At the end, also when the thing was changed before: it was done after all the others.
  unsaved.delete(thing);
  unsaved.set(thing, change);
  return () => void (unsaved.get(thing) === change && unsaved.delete(thing));
}

/** An earlier change to the thing is on its way, or was refused. */
export const isUnsaved = (thing: string): boolean => unsaved.has(thing);

/** Writes to one routine go one after the other. */
export const inTurnOf = <Result>(routine: number, send: () => Promise<Result>) =>
  inTurn(`routine ${routine}`, send);

/** The server has a change: what it makes of the routine is read again by whoever shows it. */
export const refreshRoutine = (routine: number): void => refetchAfterChanges(userRoutineKey(routine));

/**
 * Changes a thing in the routine on the screen, then on the server. What the server refuses stays as the user left
 * it, with an offer to send it again until the thing is changed once more.
 */
export function changeRoutine(thing: string, show: () => void, send: () => Promise<unknown>): Promise<void> {
  const { routine_id: routine } = useRoutineProductsStore.getState();
  show();
  if (routine === null) return Promise.resolve();
  const change = { routine, show };
  const callOff = keepShown(thing, change);
  withdrawOffer(thing);

  async function save() {
    const stillHere = sameAccount();
    try {
      await inTurnOf(routine!, send);
    } catch (error) {
      // Whatever was made of the thing since is on its way, and holds all that this change did.
      if (!stillHere() || unsaved.get(thing) !== change) return;
      if (statusOf(error) !== 404) {
        offerToSendAgain(thing, save, shownReason(error));
        return;
      }
      // Deleted on another phone: sending it again would never help.
      showActionError(shownReason(error));
    }
    callOff();
    if (stillHere()) refreshRoutine(routine!);
  }
  return save();
}
