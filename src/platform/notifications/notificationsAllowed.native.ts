import { getPermissionsAsync, IosAuthorizationStatus } from 'expo-notifications';

export async function notificationsAllowed(): Promise<boolean> {
  const { granted, ios } = await getPermissionsAsync();
  return granted || ios?.status === IosAuthorizationStatus.PROVISIONAL;
}
