import { Suspense } from 'react';

import { lazyOrNothing } from '@/design-system/loading/lazyOrNothing';

import { useWalkthrough } from './useWalkthrough';

const WalkthroughModal = lazyOrNothing(
  async () => (await import('./parts/WalkthroughModal')).WalkthroughModal,
);

/** Shows the tour that a screen has asked for, inside the screen that is seen. */
export function WalkthroughManager() {
  const activeKey = useWalkthrough((state) => state.activeKey);
  const closeModal = useWalkthrough((state) => state.closeModal);
  if (!activeKey) return null;
  return (
    <Suspense>
      <WalkthroughModal activeKey={activeKey} onClose={closeModal} />
    </Suspense>
  );
}
