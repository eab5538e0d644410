import { join } from 'node:path';
import type { Sharp } from 'sharp';

import { openWorkerThread } from '../frame/workerThread';
import { openPhoto } from '../photos/openPhoto';
import type { GreyPicture } from './printedLines';
import type { Print, PrintedWord, TextTask } from './textThread';

const thread = openWorkerThread<TextTask, Print>(join(__dirname, 'textThread.ts'));

export const readPhoto = (bytes: Buffer): Promise<Print> => readPrint(() => openPhoto(bytes));

/** The print on a photo, line by line; empty when there is none. */
export const readText = async (bytes: Buffer): Promise<string> => (await readPhoto(bytes)).text;

/**
 * The words of a photo, read in parts. These overlap by half, so that whatever stands side by side on a shelf is seen
 * whole, and large, in one of them; what its edge cuts in two is left to the next.
 */
export async function readWordsInParts(bytes: Buffer): Promise<PrintedWord[]> {
  const photo = await openPhoto(bytes);
  const { width, height } = await photo.metadata();
  const part = { width: Math.floor(width / 3), height, top: 0 };
  const found: PrintedWord[] = [];
  // The parts are read one after the other: other people's photos get their turn in between.
  for (let step = 0; step < 5; step++) {
    const left = Math.floor((step * part.width) / 2);
    const { words } = await readPrint(() => photo.clone().extract({ ...part, left }));
    const inPhoto = (share: number) => (share * part.width) / width;
    const isCut = (edge: number) => edge < 0.01 || edge > 0.99;
    found.push(
      ...words
        .filter((word) => !isCut(word.left) && !isCut(word.right))
        .map((word) => ({
          text: word.text,
          left: inPhoto(word.left) + left / width,
          right: inPhoto(word.right) + left / width,
          top: inPhoto(word.top),
          bottom: inPhoto(word.bottom),
        })),
    );
  }
  return found;
}

const readPrint = (openPart: () => Sharp | Promise<Sharp>): Promise<Print> =>
  thread.run(async () => {
    const part = await openPart();
    // The two sizes are made one after the other: each begins with a copy of the whole photo, which blocks everybody.
    const photo = await grey(part, 1600);
    return { photo, preview: await grey(part, 540) };
  });

async function grey(photo: Sharp, size: number): Promise<GreyPicture> {
  const { data, info } = await photo
    .clone()
    .greyscale()
    .resize(size, size, { fit: 'inside' })
    .raw()
    .toBuffer({ resolveWithObject: true });
  return { pixels: data, width: info.width, height: info.height };
}
