import { sessionStore } from './sessionStore';

/** Whether somebody stayed signed in, told without loading the cloud's library. */
export function hasStoredSession(entry: string): boolean {
  return sessionStore.contains(entry);
}

/** On a phone the app has no second window in which somebody could sign in. */
export function onSessionFromElsewhere(): () => void {
  return () => {};
}
