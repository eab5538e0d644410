import { readFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { gunzipSync } from 'node:zlib';

import { workOnTasks } from '../frame/workerThread';
import { findLean, isolatePrint, straighten, type GreyPicture } from './printedLines';

export interface TextTask {
  photo: GreyPicture;
  /** The same photo, small: enough to see how its lines run. */
  preview: GreyPicture;
}

/** A word and where it stands on the photo, in shares of the photo's width. */
export interface PrintedWord {
  text: string;
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export interface Print {
  /** The print line by line; empty when there is none. */
  text: string;
  words: PrintedWord[];
}

/** A page of print, in characters: a photo with so much dark print has no light print worth looking for. */
const pageLength = 120;

/** Silences the recognition engine, which warns about every photo. Only this worker thread is affected. */
console.warn = () => undefined;

async function openEngine() {
  const { createOCREngine } = await import('tesseract-wasm');
  const { loadWasmBinary } = await import('tesseract-wasm/node');
  const engine = await createOCREngine({ wasmBinary: await loadWasmBinary() });
  const model = join(
    dirname(require.resolve('@tesseract.js-data/eng/package.json')),
    '4.0.0_best_int/eng.traineddata.gz',
  );
  engine.loadModel(gunzipSync(await readFile(model)));
  return engine;
}

let engine: ReturnType<typeof openEngine> | undefined;

async function readPrint(photo: ReturnType<typeof straighten>, print: 'dark' | 'light'): Promise<Print> {
  const reader = await (engine ??= openEngine());
  const { pixels, width, height } = isolatePrint(photo, print);
  const data = new Uint8ClampedArray(width * height * 4);
  pixels.forEach((value, at) => data.fill(value, at * 4, at * 4 + 4));
  reader.loadImage({ data, width, height });
  const legible = (unit: 'line' | 'word') =>
    reader.getTextBoxes(unit).filter(({ confidence, text }) => confidence > 0.5 && text.trim());
  return {
    text: legible('line')
      .map(({ text }) => text.trim())
      .join('\n'),
    words: legible('word').map(({ text, rect }) => {
      const corners = [...photo.originOf(rect.left, rect.top), ...photo.originOf(rect.right, rect.bottom)];
      const [left = 0, top = 0, right = 0, bottom = 0] = corners.map((place) => place / width);
      return { text: text.trim(), left, top, right, bottom };
    }),
  };
}

workOnTasks(async ({ photo, preview }: TextTask): Promise<Print> => {
  const level = straighten(photo, findLean(preview));
  const dark = await readPrint(level, 'dark');
  if (dark.text.length >= pageLength) return dark;
  const light = await readPrint(level, 'light');
  // Light print that is read as dark print leaves only scraps, which are dropped.
  if (light.text.length > 5 * dark.text.length) return light;
  return { text: `${dark.text}\n${light.text}`.trim(), words: [...dark.words, ...light.words] };
});
