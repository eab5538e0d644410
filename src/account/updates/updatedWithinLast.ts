import { storage } from '@/platform/storage/storage';

import { getTimeDiff } from '../buildUserDetails';
import { userDetails } from '../userDetails';
import type { UpdateInfo } from '../userRecord';

/** How long ago the time stored under a key was; nothing stored counts as now. */
export const updatedWithinLast = (key = 'new_version_seen_at'): UpdateInfo =>
  getTimeDiff(storage.getString(key) || undefined);

/** How long ago the user first met the app's last big update. */
export const useUpdateStats = (): UpdateInfo => userDetails(({ updateInfo }) => updateInfo);
