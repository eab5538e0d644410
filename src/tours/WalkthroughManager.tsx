import { Suspense } from 'react';
import { Platform } from 'react-native';

import { lazyOrNothing } from '@/design-system/loading/lazyOrNothing';
import { useHasPassed } from '@/platform/clock/useHasPassed';

import { useWalkthrough } from './useWalkthrough';

const WalkthroughModal = lazyOrNothing(
  async () => (await import('./parts/WalkthroughModal')).WalkthroughModal,
);

/** Milliseconds that iOS takes to present a sheet. No other modal can open during that. */
const timeToArrive = 700;

/** Shows the tour that a screen has asked for, inside the screen that is seen. */
export function WalkthroughManager() {
  const activeKey = useWalkthrough((state) => state.activeKey);
  const closeModal = useWalkthrough((state) => state.closeModal);
  const hasArrived = useHasPassed(timeToArrive);
  if (!activeKey || (Platform.OS === 'ios' && !hasArrived)) return null;
  return (
    <Suspense>
      <WalkthroughModal activeKey={activeKey} onClose={closeModal} />
    </Suspense>
  );
}
