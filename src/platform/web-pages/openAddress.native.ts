import { Linking } from 'react-native';

export async function openAddress(address: string): Promise<boolean> {
  if (!(await Linking.canOpenURL(address))) return false;
  await Linking.openURL(address);
  return true;
}

export async function openAppSettings(): Promise<boolean> {
  await Linking.openSettings();
  return true;
}
