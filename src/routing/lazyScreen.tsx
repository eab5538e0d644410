import { type ComponentType, type FunctionComponent, useLayoutEffect, useState } from 'react';

import { ScreenBoundary } from './parts/ScreenBoundary';
import { ScreenLoading } from './parts/ScreenLoading';

type LazyScreen<Props> = FunctionComponent<Props> & {
  /** Fetches the code ahead, so that the screen stands in the first frame after the press that opens it. */
  preload(): Promise<void>;
};

/**
 * A screen whose code is fetched when it is first opened, so that start-up doesn't pay for it. When the fetch
 * fails, the boundary offers to try again. React's own `lazy` would keep what has arrived back for up to 0.3 s.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): LazyScreen<Props> {
  let ready: ComponentType<Props> | undefined;
  const arrive = async () => void (ready = await load());

  function Fetched(props: Props) {
    const [Shown, show] = useState(() => ready);
    const [failure, setFailure] = useState<{ error: unknown }>();
    useLayoutEffect(() => {
      if (!Shown)
        arrive().then(
          () => show(() => ready),
          (error: unknown) => setFailure({ error }),
        );
    }, [Shown]);
    if (failure) throw failure.error;
    return Shown ? <Shown {...props} /> : <ScreenLoading />;
  }

  const LazyScreen = (props: Props) => (
    <ScreenBoundary>
      <Fetched {...props} />
    </ScreenBoundary>
  );
  // Without a network now, the screen fetches it when it is opened.
  const preload = () => arrive().catch(() => undefined);
  return Object.assign(LazyScreen, { preload });
}
