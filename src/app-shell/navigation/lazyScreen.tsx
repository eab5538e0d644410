import { type ComponentType, createElement, lazy, Suspense } from 'react';

import { ScreenBoundary } from './parts/ScreenBoundary';
import { ScreenLoading } from './parts/ScreenLoading';

/**
 * A screen whose code is fetched when it is first opened, so that start-up doesn't pay for it. When the fetch
 * fails, the boundary offers to try again.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
  const create = () => lazy(async () => ({ default: await load() }));
  let Screen = create();
  return function LazyScreen(props: Props) {
    return (
      <ScreenBoundary onRetry={() => (Screen = create())}>
        {() => (
          <Suspense fallback={<ScreenLoading />}>
            {createElement(Screen as ComponentType<Props>, props)}
          </Suspense>
        )}
      </ScreenBoundary>
    );
  };
}
