import { useEffect } from 'react';

import { readProfileAgain } from '@/account/readProfileAgain';
import { exchangeSession } from '@/account/session/exchangeSession';
import { useLanguage } from '@/language/useTranslate';
import { onAppStateChange } from '@/platform/app-state/appState';
import { currentCloudUser } from '@/platform/cloud/auth';
import { onWindowFocus } from '@/platform/windows/onWindowFocus';
import { readDiaryAgain } from '@/daily-tracking/readDiaryAgain';
import { faceScansKey } from '@/face-scanner/scanQueries';
import { userRoutinesKey } from '@/routine-core/store/routineCache';
import { savedListsKey, savedProductsKey } from '@/saved-products/savedCache';
import { queryClient } from '@/server-access/queryClient';

const longPause = 15 * 60_000;

/**
 * Refetches the user's data when the app returns from the background, because another phone may have changed it. The
 * profile comes first: after a new pregnancy, retinol mustn't be recommended. Renders nothing.
 */
export function FreshAfterPause() {
  const language = useLanguage();
  useEffect(() => {
    let left: number | undefined;
    const stopFocus = onWindowFocus(() => void readProfileAgain());
    const stopState = onAppStateChange((state) => {
      if (state !== 'active') {
        left ??= Date.now();
        return;
      }
      const isFresh = left === undefined || Date.now() - left < longPause;
      left = undefined;
      const user = currentCloudUser();
      if (isFresh) void readProfileAgain();
      if (isFresh || !user) return;
      void exchangeSession(user, language).catch(() => undefined);
      for (const queryKey of [userRoutinesKey, savedProductsKey, savedListsKey, faceScansKey])
        void queryClient.invalidateQueries({ queryKey });
      readDiaryAgain();
    });
    return () => {
      stopFocus();
      stopState();
    };
  }, [language]);
  return null;
}
