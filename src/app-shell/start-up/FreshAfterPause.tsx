import { useEffect } from 'react';

import { readProfileAgain } from '@/account/readProfileAgain';
import { exchangeSession } from '@/account/session/exchangeSession';
import { useLanguage } from '@/language/useTranslate';
import { onAppStateChange } from '@/platform/app-state/appState';
import { currentCloudUser } from '@/platform/cloud/auth';
import { onWindowFocus } from '@/platform/windows/onWindowFocus';
import { readDiaryAgain } from '@/daily-tracking/readDiaryAgain';
import { userRoutinesKey } from '@/routine-core/store/routineCache';
import { savedListsKey, savedProductsKey } from '@/saved-products/savedCache';
import { queryClient } from '@/server-access/queryClient';

const longPause = 15 * 60_000;

/**
 * While this phone lay aside, another one may have changed the profile, the routine, the diary or the shelf. The
 * profile can't wait: who has become pregnant must not find retinol praised. Shows nothing.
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
      for (const queryKey of [userRoutinesKey, savedProductsKey, savedListsKey])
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
