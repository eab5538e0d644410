import { Suspense } from 'react';

import { lazyOrNothing } from '@/design-system/loading/lazyOrNothing';
import { useHasPassed } from '@/platform/clock/useHasPassed';

const NewVersionAlert = lazyOrNothing(
  async () => (await import('@/app-shell/updates/NewVersionAlert')).NewVersionAlert,
);

/** Milliseconds before the app stores are asked for a newer version, so that the home screen loads first. */
const delay = 5000;

export function NewVersionCheck() {
  const isDue = useHasPassed(delay);
  return (
    isDue && (
      <Suspense>
        <NewVersionAlert />
      </Suspense>
    )
  );
}
