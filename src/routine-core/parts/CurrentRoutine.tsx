import { useKeepRoutineInStore } from '../queries';

/** Shows nothing. */
export function CurrentRoutine() {
  useKeepRoutineInStore();
  return null;
}
