import { hasStoredAccount, loadCloudAuth } from '@/platform/cloud/auth';
import { fetchPublicIP } from '@/server-access/outside-services/fetchPublicIP';

/** Preloads what the first screen of a signed-in user waits for. */
export function prepareSession(): void {
  if (!hasStoredAccount()) return;
  // `watchCloudUser` reports the failure.
  loadCloudAuth().catch(() => undefined);
  void fetchPublicIP();
}
