import { Linking } from 'react-native';

/** Without `canOpenURL`: Android's package visibility hides most apps from it, such as those for e-mail. */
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
