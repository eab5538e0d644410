import { join } from 'node:path';
import type { Sharp } from 'sharp';

import { openWorkerThread } from '../frame/workerThread';
import { openPhoto } from '../photos/openPhoto';
import type { GreyPicture } from './printedLines';
import type { TextTask } from './textThread';

const thread = openWorkerThread<TextTask, string>(join(__dirname, 'textThread.ts'));

/** The print on a photo, a line a line; "" when there is none. */
export async function readText(bytes: Buffer): Promise<string> {
  return readPrint(await openPhoto(bytes));
}

/**
 * The print on parts of a photo, from left to right. Each overlaps its neighbours by half, so that whatever stands
 * side by side on a shelf is seen whole and nearly alone in one of them.
 */
export async function readTextInParts(bytes: Buffer): Promise<string[]> {
  const photo = await openPhoto(bytes);
  const { width, height } = await photo.metadata();
  const part = { width: Math.floor(width / 3), height, top: 0 };
  const texts: string[] = [];
  // One after the other: other people's photos get their turn in between.
  for (let step = 0; step < 5; step++) {
    const left = Math.floor((step * part.width) / 2);
    texts.push(await readPrint(photo.clone().extract({ ...part, left })));
  }
  return texts;
}

async function readPrint(photo: Sharp): Promise<string> {
  const [large, small] = await Promise.all([grey(photo, 1600), grey(photo, 540)]);
  return thread.run({ photo: large, preview: small });
}

async function grey(photo: Sharp, size: number): Promise<GreyPicture> {
  const { data, info } = await photo
    .clone()
    .greyscale()
    .resize(size, size, { fit: 'inside' })
    .raw()
    .toBuffer({ resolveWithObject: true });
  return { pixels: data, width: info.width, height: info.height };
}
