import type { PictureChange } from './changePicture';
import type { Picture } from './pictureSource';

export async function changePicture(path: string, change: PictureChange): Promise<Picture> {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const { crop, resize, quality = 1, withBase64 = false } = change;
  const context = ImageManipulator.manipulate(path);
  if (crop) context.crop(crop);
  if (resize) context.resize(resize);
  const changed = await context.renderAsync();
  const { uri, width, height, base64 } = await changed.saveAsync({
    format: SaveFormat.JPEG,
    compress: quality,
    base64: withBase64,
  });
  return { path: uri, width, height, base64 };
}
