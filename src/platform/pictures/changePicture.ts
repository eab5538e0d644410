import type { Picture } from './pictureSource';

interface Size {
  width: number;
  height: number;
}

export interface PictureChange {
  /** The part of the picture to keep, in its pixels. */
  crop?: Size & { originX: number; originY: number };
  /** The new size in pixels; when only one side is given, the other keeps the proportions. */
  resize?: Partial<Size>;
  /** The quality of the JPEG file, from 0 to 1. */
  quality?: number;
  withBase64?: boolean;
}

function newSize(old: Size, { width, height }: Partial<Size>): Size {
  const scale = width ? width / old.width : height ? height / old.height : 1;
  return {
    width: Math.round(width ?? old.width * scale),
    height: Math.round(height ?? old.height * scale),
  };
}

/** The file's content as Base64, without the `data:…;base64,` prefix. */
const base64Of = (file: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.addEventListener('load', () => resolve((reader.result as string).split(',')[1]!));
    reader.addEventListener('error', () => reject(reader.error));
    reader.readAsDataURL(file);
  });

/**
 * Crops and resizes a picture into a new JPEG file. The canvas is only as large as the result: in some browsers, one
 * of the size of a whole phone photo stays black.
 */
export async function changePicture(
  path: string,
  { crop, resize = {}, quality = 1, withBase64 = false }: PictureChange,
): Promise<Picture> {
  const picture = new Image();
  picture.src = path;
  await picture.decode();
  const whole = { originX: 0, originY: 0, width: picture.naturalWidth, height: picture.naturalHeight };
  const part = crop ?? whole;
  const { width, height } = newSize(part, resize);

  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const context = canvas.getContext('2d')!;
  context.imageSmoothingQuality = 'high';
  // A white background, because JPEG has no transparency, and transparent parts would become black.
  context.fillStyle = 'white';
  context.fillRect(0, 0, width, height);
  context.drawImage(picture, part.originX, part.originY, part.width, part.height, 0, 0, width, height);

  const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', quality));
  if (!file) throw new Error('The browser could not make a file of the picture');
  return {
    path: URL.createObjectURL(file),
    width,
    height,
    base64: withBase64 ? await base64Of(file) : undefined,
  };
}
