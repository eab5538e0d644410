import { storage } from '@/platform/storage/storage';
import type { UpdateInfo } from '@/server-access/endpoints/userRecord';

import { getTimeDiff } from '../buildUserDetails';
import { userDetails } from '../userDetails';

/** How long ago a stored time was, by its storage key; without a stored time it counts as now. */
export const updatedWithinLast = (key = 'new_version_seen_at'): UpdateInfo =>
  getTimeDiff(storage.getString(key) || undefined);

/** How long ago the user first met the app's last big update. */
export const useUpdateStats = (): UpdateInfo => userDetails(({ updateInfo }) => updateInfo);
