import type { Sharp } from 'sharp';

/** A phone's camera takes 12 to 24 million. Decoding more than this would take seconds and a lot of memory. */
const mostPixels = 36_000_000;

/** A photo that can't be looked at; the message says why. */
export class PhotoError extends Error {}

/** Checks a photo before anybody works on it, and turns it the way it was taken. */
export async function openPhoto(bytes: Buffer): Promise<Sharp> {
  const { default: sharp } = await import('sharp');
  const photo = sharp(bytes, { limitInputPixels: false });
  const { width, height } = await photo.metadata().catch(() => {
    throw new PhotoError('The photo is no JPEG, PNG, GIF or WebP picture');
  });
  if (width * height > mostPixels) {
    throw new PhotoError(`The photo has more than ${mostPixels / 1e6} million pixels`);
  }
  return photo.rotate().timeout({ seconds: 10 });
}
