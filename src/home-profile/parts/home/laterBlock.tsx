import { Suspense, type ComponentType, type ReactNode } from 'react';

import { lazyOrNothing } from '@/design-system/loading/lazyOrNothing';
import { wait } from '@/platform/clock/durations';

/**
 * A block of the home screen that is rendered after those above it, one at a time, so that the screen stays
 * responsive. From the second time on it renders at once.
 */
export function laterBlock<Props extends object>(
  delay: number,
  load: () => Promise<ComponentType<Props>>,
  placeholder?: ReactNode,
) {
  const Block = lazyOrNothing<Props>(async () => {
    await wait(delay);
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
