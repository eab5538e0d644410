import { createNavigationContainerRef } from '@react-navigation/native';

import type { MainStackParams } from './routes';

/** Lets code outside the screen tree navigate: pressed notifications, opened push messages, the error view. */
export const navigationRef = createNavigationContainerRef<MainStackParams>();

/** False until the container first reports ready; stays true for the rest of the run. */
export const isReadyRef = { current: false };

interface NavigationRequest {
  name: string;
  params?: object;
}

const pending: NavigationRequest[] = [];

const hasParams = (params: object | undefined): params is object =>
  params != null && Object.keys(params).length > 0;

function run({ name, params }: NavigationRequest) {
  if (!navigationRef.getRootState()) return;
  // The names come from notifications too, so the route table can't check them here; an unknown one is dropped
  // by the navigator.
  const navigate = navigationRef.navigate as (name: string, params?: object) => void;
  if (hasParams(params)) navigate(name, params);
  else navigate(name);
}

/** Requests made before the navigator is ready wait and are run in their order. */
export function navigateWithRef<Name extends keyof MainStackParams>(
  name: Name,
  params?: MainStackParams[Name],
): void;
export function navigateWithRef(name: string, params?: object): void;
export function navigateWithRef(name: string, params?: object) {
  const request = { name, params };
  if (isReadyRef.current && navigationRef.isReady()) run(request);
  else pending.push(request);
}

export function executePendingNavigations() {
  if (!isReadyRef.current || !navigationRef.isReady()) return;
  for (const request of pending.splice(0)) run(request);
}

export function navigateWithRefGoBack() {
  if (!navigationRef.isReady()) return;
  if (navigationRef.canGoBack()) navigationRef.goBack();
  else navigationRef.navigate('HomeStack', { screen: 'HomeScreen' });
}
