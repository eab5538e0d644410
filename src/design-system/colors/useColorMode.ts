import { useColorScheme } from 'react-native';

import { useStoredString } from '@/platform/storage/storedValues';

/** The mode the user chose, else the system's. `useKitMode` says which one is painted. */
export function useColorMode(): string {
  const [stored] = useStoredString('app.theme');
  const system = useColorScheme();
  return stored || (system === 'dark' ? 'dark' : 'light');
}
