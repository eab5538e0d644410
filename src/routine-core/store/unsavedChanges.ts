import { onLogout } from '@/server-access/accountScope';
import type { UserRoutine } from '@/server-access/endpoints/routines';
import { inTurn } from '@/server-access/inTurn';
import { refetchAfterChanges } from '@/server-access/pendingChanges';

import { routineQueue, userRoutineKey } from './routineCache';
import { showEdits } from './routineEdits';
import { useRoutineProductsStore } from './routineProductsStore';

interface NewProduct {
  routine: number;
  show: () => void;
}

/** Products on their way to the server. */
const underway = new Set<NewProduct>();
onLogout(() => underway.clear());

let shown: UserRoutine | undefined;
onLogout(() => (shown = undefined));

/** Puts a routine as the server knows it on the screen, with what the user has changed since. */
export function showRoutine(routine: UserRoutine): void {
  const { routineDetails, setRoutine } = useRoutineProductsStore.getState();
  // This version of the routine is on the screen already, maybe with newer changes by the user.
  if (routine === shown && routine.id === routineDetails.id) return;
  shown = routine;
  setRoutine(routine);
  for (const product of underway) if (product.routine === routine.id) product.show();
  showEdits();
}

/** What is known of ingredients has changed: the routine on the screen is worked out anew. */
export function showRoutineAgain(): void {
  const routine = shown;
  shown = undefined;
  if (routine && routine.id === useRoutineProductsStore.getState().routineDetails.id) showRoutine(routine);
}

/** Keeps a new product on the screen through every load of its routine, until it is called off. */
export function keepShown(product: NewProduct): () => void {
  underway.add(product);
  return () => void underway.delete(product);
}

export const inTurnOf = <Result>(routine: number, send: () => Promise<Result>) =>
  inTurn(routineQueue(routine), send);

/** After a write, reads the routine again wherever it is shown. */
export const refreshRoutine = (routine: number): void => refetchAfterChanges(userRoutineKey(routine));
