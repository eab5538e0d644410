import { Suspense, useEffect, useState } from 'react';

import { lazyOrNothing } from '@/design-system/components/lazyOrNothing';

const NewVersionAlert = lazyOrNothing(
  async () => (await import('@/app-shell/updates/NewVersionAlert')).NewVersionAlert,
);

/** Home comes first; whether the shops have a newer version can wait. */
const delay = 5000;

export function NewVersionCheck() {
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setDue(true), delay);
    return () => clearTimeout(timer);
  }, []);
  return (
    isDue && (
      <Suspense>
        <NewVersionAlert />
      </Suspense>
    )
  );
}
