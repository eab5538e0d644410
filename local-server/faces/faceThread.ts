import { readFileSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';

import { workOnTasks } from '../frame/workerThread';

/** Red, green and blue of each point, row by row. */
export interface ColorPicture {
  pixels: Uint8Array;
  width: number;
  height: number;
}

export interface FacePoint {
  x: number;
  y: number;
}

/** What is used of the package, whose own types want a browser. */
interface FaceLibrary {
  env: { setEnv(environment: object): void };
  tf: {
    env(): { setPlatform(name: string, platform: object): void };
    setBackend(name: string): Promise<boolean>;
    tensor3d(values: Uint8Array, shape: [number, number, number], type: 'int32'): { dispose(): void };
  };
  nets: Record<'tinyFaceDetector' | 'faceLandmark68Net', { loadFromDisk(folder: string): Promise<void> }>;
  TinyFaceDetectorOptions: new (options: { inputSize: number; scoreThreshold: number }) => object;
  detectSingleFace(
    picture: object,
    options: object,
  ): { withFaceLandmarks(): Promise<{ landmarks: { positions: FacePoint[] } } | undefined> };
}

/**
 * The package comes as a script for browsers, and would look for more packages if it knew that it runs in Node.js.
 * It gets a stand-in for everything that draws or fetches in a browser.
 */
async function openLibrary(): Promise<FaceLibrary> {
  const home = dirname(require.resolve('@vladmandic/face-api/package.json'));
  const script = readFileSync(join(home, 'dist/face-api.js'), 'utf8');
  const library: FaceLibrary = new Function('process', `${script}; return faceapi;`)();
  const nothing = () => ({});
  const classes = ['Canvas', 'CanvasRenderingContext2D', 'Image', 'ImageData', 'Video'];
  library.env.setEnv({
    ...Object.fromEntries(classes.map((name) => [name, function Nothing() {}])),
    createCanvasElement: nothing,
    createImageElement: nothing,
    createVideoElement: nothing,
    fetch: nothing,
    readFile,
  });
  library.tf.env().setPlatform('server', {
    now: () => performance.now(),
    isTypedArray: ArrayBuffer.isView,
    setTimeoutCustom: setTimeout,
    fetch: nothing,
    encode: (text: string) => new TextEncoder().encode(text),
    decode: (bytes: Uint8Array) => new TextDecoder().decode(bytes),
  });
  await library.tf.setBackend('cpu');
  for (const net of ['tinyFaceDetector', 'faceLandmark68Net'] as const) {
    await library.nets[net].loadFromDisk(join(home, 'model'));
  }
  return library;
}

let library: Promise<FaceLibrary> | undefined;

/** Looking at one size alone misses some faces. */
const sizes = [160, 224, 320];

workOnTasks(async ({ pixels, width, height }: ColorPicture): Promise<FacePoint[] | undefined> => {
  const faces = await (library ??= openLibrary());
  const picture = faces.tf.tensor3d(pixels, [height, width, 3], 'int32');
  try {
    for (const inputSize of sizes) {
      const options = new faces.TinyFaceDetectorOptions({ inputSize, scoreThreshold: 0.5 });
      const face = await faces.detectSingleFace(picture, options).withFaceLandmarks();
      if (face) return face.landmarks.positions.map(({ x, y }) => ({ x, y }));
    }
    return undefined;
  } finally {
    picture.dispose();
  }
});
