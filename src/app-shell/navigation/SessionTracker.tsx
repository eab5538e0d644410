import { useSessionTracker } from './useSessionTracker';

/** A component of its own, so that the tracker's state doesn't re-render its parent. */
export function SessionTracker() {
  useSessionTracker();
  return null;
}
