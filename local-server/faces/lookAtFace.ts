import { join } from 'node:path';

import { openWorkerThread } from '../frame/workerThread';
import { openPhoto } from '../photos/openPhoto';
import type { ColorPicture, FacePoint } from './faceThread';
import { judgeSkin, type SkinSigns } from './judgeSkin';

const thread = openWorkerThread<ColorPicture, FacePoint[] | undefined>(join(__dirname, 'faceThread.ts'));

/** What a photo shows of a face's skin; undefined when it shows no face. */
export async function lookAtFace(bytes: Buffer): Promise<SkinSigns | undefined> {
  const { data, info } = await (
    await openPhoto(bytes)
  )
    .resize(480, 480, { fit: 'inside' })
    .raw()
    .toBuffer({ resolveWithObject: true });
  const photo = { pixels: data, width: info.width, height: info.height };
  const points = await thread.run(photo);
  return points && judgeSkin(photo, points);
}
