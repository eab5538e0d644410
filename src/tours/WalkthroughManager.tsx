import { Suspense } from 'react';

import { lazyOrNothing } from '@/design-system/components/lazyOrNothing';

import { useWalkthrough } from './useWalkthrough';
import { WalkthroughSync } from './parts/WalkthroughSync';

const WalkthroughModal = lazyOrNothing(
  async () => (await import('./parts/WalkthroughModal')).WalkthroughModal,
);

/** Shows the tour that a screen has asked for, and keeps in mind which ones were seen. */
export function WalkthroughManager() {
  const activeKey = useWalkthrough((state) => state.activeKey);
  const closeModal = useWalkthrough((state) => state.closeModal);
  return (
    <>
      <WalkthroughSync />
      {activeKey && (
        <Suspense>
          <WalkthroughModal activeKey={activeKey} onClose={closeModal} />
        </Suspense>
      )}
    </>
  );
}
