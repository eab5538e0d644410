import { join } from 'node:path';
import type { Sharp } from 'sharp';

import { openWorkerThread } from '../frame/workerThread';
import { openPhoto } from '../photos/openPhoto';
import type { GreyPicture } from './printedLines';
import type { TextTask } from './textThread';

const thread = openWorkerThread<TextTask, string>(join(__dirname, 'textThread.ts'));

/** The print on a photo, a line a line; "" when there is none. */
export async function readText(bytes: Buffer): Promise<string> {
  const photo = await openPhoto(bytes);
  const [large, small] = await Promise.all([grey(photo, 1600), grey(photo, 540)]);
  return thread.run({ photo: large, preview: small });
}

async function grey(photo: Sharp, size: number): Promise<GreyPicture> {
  const { data, info } = await photo
    .clone()
    .flatten({ background: '#fff' })
    .greyscale()
    .resize(size, size, { fit: 'inside' })
    .raw()
    .toBuffer({ resolveWithObject: true });
  return { pixels: data, width: info.width, height: info.height };
}
