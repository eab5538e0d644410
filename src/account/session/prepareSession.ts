import { hasStoredAccount, loadCloudAuth } from '@/platform/cloud/auth';
import { fetchPublicIP } from '@/server-access/outside-services/fetchPublicIP';

/** Preloads the cloud's sign-in and the device's address, for which a signed-in user's first screen waits. */
export function prepareSession(): void {
  if (!hasStoredAccount()) return;
  // A failure isn't handled here, because `watchCloudUser` reports it.
  loadCloudAuth().catch(() => undefined);
  void fetchPublicIP();
}
