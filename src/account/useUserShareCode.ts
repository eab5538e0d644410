import { useEffect } from 'react';

import { useStoredString } from '@/platform/storage/storedValues';

import { userDetails } from './userDetails';

/** The user's invite code; the one stored on this device while the user's record isn't loaded. */
export function useUserShareCode(): string | null {
  const code = userDetails(({ share_code }) => share_code);
  const [stored, store] = useStoredString('user.share_code');
  useEffect(() => {
    if (code && code !== stored) store(code);
  }, [code, stored, store]);
  return code || stored || null;
}
