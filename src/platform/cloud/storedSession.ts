import { browserStorage } from '../storage/browserStorage';

/** Whether somebody stayed signed in, told without loading the cloud's library. */
export function hasStoredSession(entry: string): boolean {
  return (browserStorage()?.getItem(entry) ?? null) !== null;
}

/** Calls back when another window of this browser signs in. */
export function onSessionFromElsewhere(entry: string, signedIn: () => void): () => void {
  if (typeof window === 'undefined') return () => {};
  const changed = (event: StorageEvent) => {
    if (event.key === entry && event.newValue) signedIn();
  };
  window.addEventListener('storage', changed);
  return () => window.removeEventListener('storage', changed);
}
