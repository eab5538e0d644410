import { Suspense } from 'react';

import { lazyOrNothing } from '@/design-system/loading/lazyOrNothing';
import { useHasPassed } from '@/platform/clock/useHasPassed';

const NewVersionAlert = lazyOrNothing(
  async () => (await import('@/app-shell/updates/NewVersionAlert')).NewVersionAlert,
);

/** Home comes first; whether the shops have a newer version can wait. */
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
