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

/** From here on a photo shows a page of print, and nothing more is to be found in light letters. */
const pageLength = 120;

/** The engine remarks on every photo. This thread's console is its own. */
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

async function readPrint(photo: GreyPicture, print: 'dark' | 'light'): Promise<string> {
  const reader = await (engine ??= openEngine());
  const { pixels, width, height } = isolatePrint(photo, print);
  const data = new Uint8ClampedArray(width * height * 4);
  pixels.forEach((value, at) => data.fill(value, at * 4, at * 4 + 4));
  reader.loadImage({ data, width, height });
  return reader
    .getTextBoxes('line')
    .filter(({ confidence }) => confidence > 0.5)
    .map(({ text }) => text.trim())
    .filter(Boolean)
    .join('\n');
}

workOnTasks(async ({ photo, preview }: TextTask): Promise<string> => {
  const level = straighten(photo, findLean(preview));
  const dark = await readPrint(level, 'dark');
  if (dark.length >= pageLength) return dark;
  const light = await readPrint(level, 'light');
  // Read the wrong way round, letters leave a few scraps.
  return light.length > 5 * dark.length ? light : `${dark}\n${light}`.trim();
});
