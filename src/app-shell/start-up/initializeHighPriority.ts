import { createAndroidChannelId } from '@/messaging/notificationChannel';
import { crashReports } from '@/platform/crash-reports/crashReports';
import { remoteConfiguration } from '@/platform/remote-configuration/remoteConfiguration';
import { crashLog } from '@/server-access/reporting/crashLog';

import { remoteConfigDefaults } from './remoteConfigDefaults';

async function configure(): Promise<void> {
  remoteConfiguration.setDefaults(remoteConfigDefaults);
  try {
    const isNew = await remoteConfiguration.fetchAndActivate();
    console.log(isNew ? '✅ Remote configs fetched and activated' : '✅ Using cached remote configs');
    crashReports.leaveBreadcrumb('Configuring remote config');
  } catch (error) {
    console.warn('Remote config initialization failed:', error);
  }
}

/** Starts services that the app needs soon, though no screen waits for them. Never rejects. */
export async function initializeHighPriority(): Promise<void> {
  const channel = createAndroidChannelId().catch((error: unknown) =>
    console.warn('Android notification channel error:', error),
  );
  await Promise.all([channel, configure()]);
  crashLog('High priority initialization complete');
}
