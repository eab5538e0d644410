import { type ComponentType, createElement, type FunctionComponent, lazy, Suspense, useState } from 'react';

import { ScreenBoundary } from './parts/ScreenBoundary';
import { ScreenLoading } from './parts/ScreenLoading';

type LazyScreen<Props> = FunctionComponent<Props> & {
  /** Fetches the code ahead, so that the screen stands in the first frame after the press that opens it. */
  preload(): Promise<void>;
};

/**
 * A screen whose code is fetched when it is first opened, so that start-up doesn't pay for it. When the fetch
 * fails, the boundary offers to try again.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): LazyScreen<Props> {
  let ready: ComponentType<Props> | undefined;
  const create = () => lazy(async () => ({ default: await load() }));
  let Screen = create();
  function LazyScreen(props: Props) {
    const [Shown] = useState(() => ready);
    return (
      <ScreenBoundary onRetry={() => (Screen = create())}>
        {() =>
          Shown ? (
            <Shown {...props} />
          ) : (
            <Suspense fallback={<ScreenLoading />}>
              {createElement(Screen as ComponentType<Props>, props)}
            </Suspense>
          )
        }
      </ScreenBoundary>
    );
  }
  const preload = async () => {
    try {
      ready = await load();
    } catch {
      // Without a network now, the screen fetches it when it is opened.
    }
  };
  return Object.assign(LazyScreen, { preload });
}
