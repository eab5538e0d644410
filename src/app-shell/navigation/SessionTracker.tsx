import { useSessionTracker } from './useSessionTracker';

/** Runs the tracker without drawing its owner again at every measurement. Shows nothing. */
export function SessionTracker() {
  useSessionTracker();
  return null;
}
