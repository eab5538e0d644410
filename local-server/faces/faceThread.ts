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

export interface FaceTask extends ColorPicture {
  /** Also computes the numbers that tell people apart. */
  isCompared?: boolean;
}

export interface FoundFace {
  /** The 68 landmarks of a face, in their usual order. */
  points: FacePoint[];
  /** Numbers that are close to each other for photos of the same person. */
  identity?: number[];
}

interface Detected {
  detection: { box: { width: number } };
  landmarks: { positions: FacePoint[] };
  descriptor?: Float32Array;
}

/** The parts of the face package that are used here; its own types only compile with those of a browser. */
interface FaceLibrary {
  env: { setEnv(environment: object): void };
  tf: {
    env(): { set(flag: string, value: boolean): void; setPlatform(name: string, platform: object): void };
    setWasmPaths(folder: string): void;
    setBackend(name: string): Promise<boolean>;
    tensor3d(values: Uint8Array, shape: [number, number, number], type: 'int32'): { dispose(): void };
  };
  nets: Record<(typeof nets)[number], { loadFromDisk(folder: string): Promise<void> }>;
  TinyFaceDetectorOptions: new (options: { inputSize: number; scoreThreshold: number }) => object;
  detectAllFaces(
    picture: object,
    options: object,
  ): { withFaceLandmarks(): Promise<Detected[]> & { withFaceDescriptors(): Promise<Detected[]> } };
}

const nets = ['tinyFaceDetector', 'faceLandmark68Net', 'faceRecognitionNet'] as const;

const packageFolder = (name: string) => dirname(require.resolve(`${name}/package.json`));

/** TensorFlow fetches its WebAssembly like a browser; here it is read from the disk. */
const fetchFile = async (path: string) =>
  new Response(await readFile(path), { headers: { 'content-type': 'application/wasm' } });

/**
 * Loads the package's browser build, since its Node.js build requires native packages. It gets stubs for the
 * browser's canvas, images and `fetch`.
 */
async function openLibrary(): Promise<FaceLibrary> {
  const home = packageFolder('@vladmandic/face-api');
  const script = readFileSync(join(home, 'dist/face-api.js'), 'utf8');
  const load = new Function('process', 'fetch', `${script}; return faceapi;`);
  const library: FaceLibrary = load(undefined, fetchFile);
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
  // TensorFlow's multithreading needs web workers, which Node.js lacks.
  library.tf.env().set('WASM_HAS_MULTITHREAD_SUPPORT', false);
  library.tf.setWasmPaths(join(packageFolder('@tensorflow/tfjs-backend-wasm'), 'dist/'));
  await library.tf.setBackend('wasm');
  for (const net of nets) await library.nets[net].loadFromDisk(join(home, 'model'));
  return library;
}

let library: Promise<FaceLibrary> | undefined;

/** Input sizes for the detector, tried until one finds a face. The first finds most, also people beside each other. */
const sizes = [224, 160, 320];

/** Finds all faces but those in the background, which are less than half as wide as the widest. */
workOnTasks(async ({ pixels, width, height, isCompared }: FaceTask): Promise<FoundFace[]> => {
  const faces = await (library ??= openLibrary());
  const picture = faces.tf.tensor3d(pixels, [height, width, 3], 'int32');
  try {
    for (const inputSize of sizes) {
      const options = new faces.TinyFaceDetectorOptions({ inputSize, scoreThreshold: 0.5 });
      const withPoints = faces.detectAllFaces(picture, options).withFaceLandmarks();
      const found = await (isCompared ? withPoints.withFaceDescriptors() : withPoints);
      const widest = Math.max(...found.map(({ detection }) => detection.box.width));
      const near = found.filter(({ detection }) => detection.box.width > widest / 2);
      if (near.length > 0) return near.map(read);
    }
    return [];
  } finally {
    picture.dispose();
  }
});

const read = ({ landmarks, descriptor }: Detected): FoundFace => ({
  points: landmarks.positions.map(({ x, y }) => ({ x, y })),
  identity: descriptor && [...descriptor],
});
