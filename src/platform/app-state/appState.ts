import { AppState } from 'react-native';

export type AppActivity = 'active' | 'inactive' | 'background';

const activityOf = (state: string): AppActivity =>
  state === 'background' || state === 'inactive' ? state : 'active';

/** Whether the user has the app in front of them. */
export const isAppActive = (): boolean => activityOf(AppState.currentState) === 'active';

/** Calls back whenever the app comes to the front or leaves it. */
export function onAppStateChange(listener: (state: AppActivity) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(activityOf(state)));
  return () => subscription.remove();
}
