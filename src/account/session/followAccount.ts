import type { CloudUser } from '@/platform/cloud/auth';
import { storage } from '@/platform/storage/storage';
import { forgetAccount } from '@/server-access/accountScope';

import { clearDevice } from './clearDevice';

let owner: string | undefined;

/**
 * Told of every sign-in and sign-out, also of those in other windows: what this device holds of one person is
 * gone before the next one is let in.
 */
export function followAccount(user: CloudUser | null) {
  const lastUser = storage.getString('uid');
  // Without a logout, as after deleting the account, stored entries remain, and the stores of a new run have read
  // them.
  const leftBehind = Boolean(user && lastUser && lastUser !== user.uid);
  if (leftBehind || (owner && owner !== user?.uid)) forgetAccount();
  if (leftBehind) void clearDevice(['app.language', 'app.theme']);
  owner = user?.uid;
}
