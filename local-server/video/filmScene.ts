import { oneAtATime } from '../frame/oneAtATime';
import { drawScene, sceneNames } from '../pictures/scenes';
import { frameOfWebp, writeWebm } from './webm';

const [width, height] = [640, 360];
const framesPerSecond = 12;
const seconds = 8;

/** The scene of a video, by the number in its id ("lesson-12", "velora-3"). */
export function sceneOfVideo(id: string): string {
  const number = Number(/(\d+)$/.exec(id)?.[1] ?? 0);
  return sceneNames[number % sceneNames.length]!;
}

/** A hundred frames at once would keep everybody's files waiting: the threads that draw also read them. */
const inLine = oneAtATime();

/** A slow move towards the middle of a scene and back, as a film that can run in a circle. */
export async function filmScene(scene: string): Promise<Buffer> {
  const { default: sharp } = await import('sharp');
  const drawing = await inLine(() =>
    sharp(Buffer.from(drawScene(scene)!), { density: 192 })
      .resize(width * 2, height * 2, { fit: 'cover' })
      .flatten()
      .raw()
      .toBuffer({ resolveWithObject: true }),
  );
  const raw = { width: width * 2, height: height * 2, channels: drawing.info.channels };

  const frames = Array.from({ length: framesPerSecond * seconds }, async (_, at) => {
    const closeness = (1 - Math.cos((2 * Math.PI * at) / (framesPerSecond * seconds))) / 2;
    const share = 1 - closeness * 0.3;
    const part = { width: Math.round(raw.width * share), height: Math.round(raw.height * share) };
    const left = Math.round((raw.width - part.width) / 2);
    const top = Math.round((raw.height - part.height) / 2);
    const picture = sharp(drawing.data, { raw })
      .extract({ left, top, ...part })
      .resize(width, height);
    return frameOfWebp(await inLine(() => picture.webp({ quality: 60, effort: 1 }).toBuffer()));
  });
  return writeWebm({ width, height, framesPerSecond, frames: await Promise.all(frames) });
}
