import { Platform } from 'react-native';

import { wait } from '../clock/durations';

export interface Picture {
  /** An address for showing and uploading the picture; it is only valid until the app is closed. */
  path: string;
  width: number;
  height: number;
  base64?: string;
}

type Asked = Picture | 'cancelled' | 'refused';

/** Milliseconds that iOS takes to dismiss its camera or gallery after it has returned the picture. */
const timeToLeave = 700;

const loadPicker = () => import('expo-image-picker');

async function ask(from: 'library' | 'camera'): Promise<Asked> {
  const picker = await loadPicker();
  if (from === 'camera' && !(await picker.requestCameraPermissionsAsync()).granted) return 'refused';
  const open = from === 'camera' ? picker.launchCameraAsync : picker.launchImageLibraryAsync;
  // Android may have ended the app while its camera was open: then that photo is still waiting here.
  const kept = from === 'camera' && Platform.OS === 'android' && (await picker.getPendingResultAsync());
  const { assets } = kept && 'assets' in kept ? kept : await open({ mediaTypes: ['images'], quality: 1 });
  const [asset] = assets ?? [];
  if (!asset) return 'cancelled';
  // iOS can't present a modal, such as the cropper, while another one is being dismissed.
  if (Platform.OS === 'ios') await wait(timeToLeave);
  const { uri: path, width, height } = asset;
  return { path, width, height };
}

/** Pictures that the user chooses or takes with the system's own screens. */
export const pictureSource = {
  choose: (): Promise<Asked> => ask('library'),
  take: (): Promise<Asked> => ask('camera'),
};
