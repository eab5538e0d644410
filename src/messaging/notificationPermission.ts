import { useEffect } from 'react';
import { create } from 'zustand';

import { t } from '@/language/t';
import { showAlert } from '@/design-system/overlays/showAlert';
import { onAppStateChange } from '@/platform/app-state/appState';
import { inBackground } from '@/platform/crash-reports/inBackground';
import type { NotificationPermission } from '@/platform/notifications/notificationEvents';
import { notifications } from '@/platform/notifications/notifications';

const notKnownYet = 3;

const permission = create<{ status: NotificationPermission | typeof notKnownYet }>(() => ({
  status: notKnownYet,
}));

/** Asks for the permission, which most phones do only once. True when notifications are allowed, also silent ones. */
export async function simpleNotificationPermission(): Promise<boolean> {
  const status = await notifications.requestPermission();
  permission.setState({ status });
  return status >= 1;
}

const readPermission = async () => permission.setState({ status: await notifications.permission() });

/** The permission is read again when the app comes to the front: it may have been changed in the phone's settings. */
export function useGetNotificationStatus() {
  useEffect(() => {
    const read = () => inBackground(readPermission(), 'Whether notifications are allowed stays unknown');
    read();
    return onAppStateChange((state) => state === 'active' && read());
  }, []);
  return permission(({ status }) => status);
}

/** Whether notifications are allowed; assumed until the permission is known. */
export const useNotificationsGranted = (): boolean => useGetNotificationStatus() >= 1;

/** Whether a reminder can be set. Asks users who were never asked, and tells those who have refused. */
export async function checkPermissionsBeforeScheduling(): Promise<boolean> {
  const status = await notifications.permission();
  if (status === 0) showAlert(t('simpleAlerts.enableNotifications'));
  return status === -1 ? simpleNotificationPermission() : status >= 1;
}
