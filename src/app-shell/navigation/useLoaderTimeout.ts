import { useEffect, useState } from 'react';

import { t } from '@/language/t';
import { showActionError } from '@/server-access/toasts/toasts';

/** Milliseconds that the check of the session may take. */
const patience = 20_000;

/** True when a wait has taken too long; false again as soon as it is over. */
export function useLoaderTimeout(isWaiting: boolean): boolean {
  const [hasFired, setFired] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => {
      console.warn('Auth state determination timed out');
      showActionError(t('controls.messages.tryLater'));
      setFired(true);
    }, patience);
    return () => {
      clearTimeout(timer);
      setFired(false);
    };
  }, [isWaiting]);
  return hasFired;
}
