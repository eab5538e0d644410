export interface Picture {
  /** Can be shown and uploaded; it holds for this run. */
  path: string;
  width: number;
  height: number;
  base64?: string;
}

type Asked = Picture | 'cancelled' | 'refused';

const loadPicker = () => import('expo-image-picker');

async function ask(from: 'library' | 'camera', withBase64: boolean): Promise<Asked> {
  const picker = await loadPicker();
  if (from === 'camera' && !(await picker.requestCameraPermissionsAsync()).granted) return 'refused';
  const open = from === 'camera' ? picker.launchCameraAsync : picker.launchImageLibraryAsync;
  const { assets } = await open({ mediaTypes: ['images'], quality: 1, base64: withBase64 });
  const [asset] = assets ?? [];
  if (!asset) return 'cancelled';
  const { uri: path, width, height, base64 } = asset;
  return { path, width, height, base64: base64 ?? undefined };
}

/** Pictures that the user chooses or takes with the system's own screens. */
export const pictureSource = {
  choose: (withBase64 = false): Promise<Asked> => ask('library', withBase64),
  take: (withBase64 = false): Promise<Asked> => ask('camera', withBase64),
};
