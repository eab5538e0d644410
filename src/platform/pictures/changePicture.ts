import type { Picture } from './pictureSource';

export interface PictureChange {
  /** The part to keep, in points of the picture. */
  crop?: { originX: number; originY: number; width: number; height: number };
  /** The new size in points; when only one side is given, the other keeps the proportions. */
  resize?: { width?: number; height?: number };
  /** The quality of the JPEG file, from 0 to 1. */
  quality?: number;
  withBase64?: boolean;
}

/** The file's content as Base64, without the `data:…;base64,` prefix. */
async function base64Of(content: Blob): Promise<string> {
  const reader = new FileReader();
  reader.readAsDataURL(content);
  await new Promise((resolve) => reader.addEventListener('loadend', resolve));
  if (reader.error) throw reader.error;
  return (reader.result as string).replace(/^[^,]*,/, '');
}

/**
 * Cuts and scales a picture into a new JPEG file. It is drawn once, and no larger than it becomes: some browsers
 * can't draw a phone's whole photo, and leave it black.
 */
export async function changePicture(
  path: string,
  { crop, resize = {}, quality = 1, withBase64 = false }: PictureChange,
): Promise<Picture> {
  const picture = new Image();
  picture.src = path;
  await picture.decode();
  const area = crop ?? {
    originX: 0,
    originY: 0,
    width: picture.naturalWidth,
    height: picture.naturalHeight,
  };
  const scaleX = resize.width && resize.width / area.width;
  const scaleY = resize.height && resize.height / area.height;
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(area.width * (scaleX ?? scaleY ?? 1));
  canvas.height = Math.round(area.height * (scaleY ?? scaleX ?? 1));
  const brush = canvas.getContext('2d')!;
  brush.imageSmoothingQuality = 'high';
  // JPEG has no transparency, which would become black.
  brush.fillStyle = 'white';
  brush.fillRect(0, 0, canvas.width, canvas.height);
  const { originX, originY, width, height } = area;
  brush.drawImage(picture, originX, originY, width, height, 0, 0, canvas.width, canvas.height);

  const content = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', quality));
  if (!content) throw new Error('The browser could not make a file of the picture');
  return {
    path: URL.createObjectURL(content),
    width: canvas.width,
    height: canvas.height,
    base64: withBase64 ? await base64Of(content) : undefined,
  };
}
