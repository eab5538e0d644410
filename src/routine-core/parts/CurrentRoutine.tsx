import { useKeepRoutineInStore } from '../queries';

/** Renders nothing: keeps the current routine in the store. */
export function CurrentRoutine() {
  useKeepRoutineInStore();
  return null;
}
