export interface Picture {
  /** Can be shown and uploaded; it holds for this run. */
  path: string;
  width: number;
  height: number;
  base64?: string;
}

interface Change {
  /** The part to keep, in points of the picture. */
  crop?: { originX: number; originY: number; width: number; height: number };
  /** The other side follows when only one is given. */
  resize?: { width?: number; height?: number };
  type?: 'jpeg' | 'png';
  /** From 0 to 1; of no effect on PNG pictures. */
  quality?: number;
  withBase64?: boolean;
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

/** Cuts, scales and converts a picture into a new one. */
export async function changePicture(path: string, change: Change): Promise<Picture> {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const { crop, resize, type = 'jpeg', quality = 1, withBase64 = false } = change;
  const context = ImageManipulator.manipulate(path);
  if (crop) context.crop(crop);
  if (resize) context.resize(resize);
  const changed = await context.renderAsync();
  const format = type === 'png' ? SaveFormat.PNG : SaveFormat.JPEG;
  const { uri, width, height, base64 } = await changed.saveAsync({
    format,
    compress: quality,
    base64: withBase64,
  });
  return { path: uri, width, height, base64 };
}
