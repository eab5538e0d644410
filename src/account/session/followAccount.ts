import type { CloudUser } from '@/platform/cloud/auth';
import { storage } from '@/platform/storage/storage';
import { forgetAccount } from '@/server-access/accountScope';

import { clearDevice } from './clearDevice';

let owner: string | undefined;

/**
 * Called at every sign-in and sign-out, also of other windows: deletes the data of the previous user before the
 * next one comes in.
 */
export function followAccount(user: CloudUser | null) {
  const lastUser = storage.getString('uid');
  // After a sign-out without `logout`, as when an account is deleted, its stored data remain, and a restarted app has
  // read them.
  const leftBehind = Boolean(user && lastUser && lastUser !== user.uid);
  if (leftBehind || (owner && owner !== user?.uid)) forgetAccount();
  if (leftBehind) void clearDevice(['app.language', 'app.theme']);
  owner = user?.uid;
}
