import { sessionStore } from './sessionStore';

/** Whether somebody stayed signed in, told without loading the cloud's library. */
export function hasStoredSession(entry: string): boolean {
  return sessionStore.contains(entry);
}

/** On a phone nobody signs in beside this app. */
export function onSessionFromElsewhere(): () => void {
  return () => {};
}
