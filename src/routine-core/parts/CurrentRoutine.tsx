import { useKeepCurrentRoutine } from '../queries';

/** Shows nothing. */
export function CurrentRoutine() {
  useKeepCurrentRoutine();
  return null;
}
