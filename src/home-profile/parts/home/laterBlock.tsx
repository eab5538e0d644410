import { Suspense, type ComponentType, type ReactNode } from 'react';

import { lazyOrNothing } from '@/design-system/loading/lazyOrNothing';

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/**
 * A block of the home screen that waits until those above it have been drawn; one after the other, so that the
 * screen can be scrolled meanwhile. Once it was there, it stands at once.
 */
export function laterBlock<Props extends object>(
  delay: number,
  load: () => Promise<ComponentType<Props>>,
  placeholder?: ReactNode,
) {
  const Block = lazyOrNothing<Props>(async () => {
    await pause(delay);
    return load();
  });
  return function LaterBlock(props: Props) {
    return (
      <Suspense fallback={placeholder}>
        <Block {...props} />
      </Suspense>
    );
  };
}
