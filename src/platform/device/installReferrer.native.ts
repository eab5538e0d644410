import { getInstallReferrerAsync } from 'expo-application';
import { Platform } from 'react-native';

/** Where the app store says this installation came from. */
export async function installReferrer(): Promise<string | null> {
  return Platform.OS === 'android' ? getInstallReferrerAsync() : null;
}
