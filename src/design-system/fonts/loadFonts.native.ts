import { loadAsync } from 'expo-font';

import { fontFiles } from '@/assets/fonts/fontFiles';

export const loadFonts = (): Promise<void> => loadAsync(fontFiles);
