import type { Sharp } from 'sharp';

/** The most pixels of a photo: a phone's camera takes 12 to 24 million, and decoding many more would take seconds. */
const mostPixels = 36_000_000;

/** In pixels: nothing can be recognised in a smaller photo. */
const shortestSide = 32;

/** Larger photos are scaled down to so many pixels, which is enough for the small print on a pack. */
const longestSide = 3600;

/**
 * Magic numbers of the accepted formats. The decoder also knows SVG, with which a small file can keep it busy for
 * ever.
 */
const beginnings = /^(\xff\xd8\xff|\x89PNG\r\n|GIF8[79]a|RIFF[^]{4}WEBP)/;

/** A photo that can't be looked at; the message says why. */
export class PhotoError extends Error {}

/** A photo turned the way it was taken, decoded once for everybody who works on it. */
export async function openPhoto(bytes: Buffer): Promise<Sharp> {
  const { default: sharp } = await import('sharp');
  const refuse = () => {
    throw new PhotoError('The photo is damaged, or no JPEG, PNG, GIF or WebP picture');
  };
  if (!beginnings.test(bytes.toString('latin1', 0, 12))) refuse();
  const photo = sharp(bytes, { limitInputPixels: false, failOn: 'error' });
  const { width, height } = await photo.metadata().catch(refuse);
  if (width * height > mostPixels) {
    throw new PhotoError(`The photo has more than ${mostPixels / 1e6} million pixels`);
  }
  if (Math.min(width, height) < shortestSide) throw new PhotoError('The photo is too small');
  const { data, info } = await photo
    .rotate()
    .resize(longestSide, longestSide, { fit: 'inside', withoutEnlargement: true })
    .flatten({ background: '#fff' })
    .toColourspace('srgb')
    .timeout({ seconds: 10 })
    .raw()
    .toBuffer({ resolveWithObject: true })
    .catch(refuse);
  return sharp(data, { raw: { width: info.width, height: info.height, channels: info.channels } });
}
