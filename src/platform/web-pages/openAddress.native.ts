import { Linking } from 'react-native';

/** Tried without asking first: Android hides most programs from an app that asks, those for e-mail for one. */
export async function openAddress(address: string): Promise<boolean> {
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}

export async function openAppSettings(): Promise<boolean> {
  await Linking.openSettings();
  return true;
}
