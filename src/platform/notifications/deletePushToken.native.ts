import { unregisterForNotificationsAsync } from 'expo-notifications';

/** From now on nobody can reach this device by push until it asks for a new token. */
export const deletePushToken = (): Promise<void> => unregisterForNotificationsAsync();
