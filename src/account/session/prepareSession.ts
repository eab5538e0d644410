import { hasStoredAccount, loadCloudAuth } from '@/platform/cloud/auth';
import { fetchPublicIP } from '@/server-access/outside-services/fetchPublicIP';

/** Whoever stayed signed in waits for these two: they are under way before the first screen asks for them. */
export function prepareSession(): void {
  if (!hasStoredAccount()) return;
  // Who watches the account says what went wrong.
  loadCloudAuth().catch(() => undefined);
  void fetchPublicIP();
}
