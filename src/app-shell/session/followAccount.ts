import type { CloudUser } from '@/platform/cloud/auth';
import { forgetAccount } from '@/server-access/accountScope';

let owner: string | undefined;

/**
 * Told of every sign-in and sign-out, also of those in other windows: what this window holds of one person is
 * gone before the next one is let in.
 */
export function followAccount(user: CloudUser | null) {
  if (owner && owner !== user?.uid) forgetAccount();
  owner = user?.uid;
}
