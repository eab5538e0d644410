import { Platform } from 'react-native';

import { wait } from '../clock/durations';

export interface Picture {
  /** Can be shown and uploaded; it holds for this run. */
  path: string;
  width: number;
  height: number;
  base64?: string;
}

type Asked = Picture | 'cancelled' | 'refused';

/** Milliseconds in which an iPhone's camera or gallery moves out of sight, after it has handed over the picture. */
const timeToLeave = 700;

const loadPicker = () => import('expo-image-picker');

async function ask(from: 'library' | 'camera'): Promise<Asked> {
  const picker = await loadPicker();
  if (from === 'camera' && !(await picker.requestCameraPermissionsAsync()).granted) return 'refused';
  const open = from === 'camera' ? picker.launchCameraAsync : picker.launchImageLibraryAsync;
  // Android may have ended the app behind its camera: the photo of then is handed over now.
  const kept = from === 'camera' && Platform.OS === 'android' && (await picker.getPendingResultAsync());
  const { assets } = kept && 'assets' in kept ? kept : await open({ mediaTypes: ['images'], quality: 1 });
  const [asset] = assets ?? [];
  if (!asset) return 'cancelled';
  // Until then no dialog can open, such as the one that cuts the picture.
  if (Platform.OS === 'ios') await wait(timeToLeave);
  const { uri: path, width, height } = asset;
  return { path, width, height };
}

/** Pictures that the user chooses or takes with the system's own screens. */
export const pictureSource = {
  choose: (): Promise<Asked> => ask('library'),
  take: (): Promise<Asked> => ask('camera'),
};
