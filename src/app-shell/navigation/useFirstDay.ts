import { useEffect } from 'react';

import { storage } from '@/platform/storage/storage';
import { deviceInfo } from '@/platform/device/deviceInfo';
import { isWithinLast24Hours } from '@/platform/clock/isWithinLast24Hours';
import type { SignedIn } from '@/account/session/useAuth';

const day = 86_400_000;

/**
 * Stores whether the account is in its first day, and the app's version then, to recognise users of older versions
 * later.
 */
export function useFirstDay(session: NonNullable<SignedIn['authedUser']>['data']) {
  useEffect(() => {
    if (!session) return;
    const { first24h } = isWithinLast24Hours(session.userData?.createdAt);
    storage.set('routes.first24h', first24h);
    if (first24h) storage.set('app.version', deviceInfo.currentAppVersion);
  }, [session]);

  useEffect(() => {
    if (storage.getBoolean('routes.first24hPassed')) return;
    const timer = setTimeout(() => {
      storage.set('routes.first24h', false);
      storage.set('routes.first24hPassed', true);
    }, day);
    return () => clearTimeout(timer);
  }, []);
}
