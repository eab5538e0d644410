import { useEffect } from 'react';
import { useShallow } from 'zustand/react/shallow';

import { appVersion } from '@/platform/device/appVersion';
import { useStoredBoolean } from '@/platform/storage/storedValues';

import { userDetails } from '../userDetails';
import { cameFromOldVersion } from './cameFromOldVersion';

/** Whether the user had an older version before this one; once known, that stays so until logout. */
export function useFromOldVersion(): boolean {
  const [isKnown, remember] = useStoredBoolean('from_old_version');
  const lastSeen = userDetails(
    useShallow(({ last_app_version, createdAt }) => ({ last_app_version, createdAt })),
  );
  const isFromOld = isKnown ?? cameFromOldVersion(lastSeen, appVersion || '0.0.0');
  useEffect(() => {
    if (isFromOld && !isKnown) remember(true);
  }, [isFromOld, isKnown, remember]);
  return isFromOld;
}
