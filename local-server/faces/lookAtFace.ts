import { join } from 'node:path';

import { openWorkerThread } from '../frame/workerThread';
import { openPhoto } from '../photos/openPhoto';
import type { FaceTask, FoundFace } from './faceThread';
import { judgeCloseUp, judgeSkin, type SkinSigns } from './judgeSkin';

export interface SeenFace {
  signs: SkinSigns;
  /** False when the photo is so close that it only shows a part of the face. */
  isWhole: boolean;
  /** Numbers to compare people by; only for whole faces, and only when asked for. */
  identity?: readonly number[];
}

/** Why a photo can't be judged. */
export type NoFace = 'no_face' | 'several_faces';

/** A face takes a fraction of a second, so the last one in a full queue waits less than ten. */
const mostWaiting = 30;

const thread = openWorkerThread<FaceTask, FoundFace[]>(join(__dirname, 'faceThread.ts'), mostWaiting);

/** What a photo shows of a face's skin. */
export async function lookAtFace(bytes: Buffer, { isCompared = false } = {}): Promise<SeenFace | NoFace> {
  let photo = { pixels: Buffer.alloc(0), width: 0, height: 0 };
  const [face, other] = await thread.run(async () => {
    const small = (await openPhoto(bytes)).resize(480, 480, { fit: 'inside' });
    const { data, info } = await small.raw().toBuffer({ resolveWithObject: true });
    photo = { pixels: data, width: info.width, height: info.height };
    return { ...photo, isCompared };
  });
  if (other) return 'several_faces';
  if (face) return { signs: judgeSkin(photo, face.points), isWhole: true, identity: face.identity };
  const signs = judgeCloseUp(photo);
  return signs ? { signs, isWhole: false } : 'no_face';
}

/** The largest distance between the numbers of one person's photos; other people's are farther away. */
const farthest = 0.6;

/** True also when one of the photos doesn't show enough of a face to compare. */
export function mayBeSamePerson({ identity: one }: SeenFace, { identity: other }: SeenFace): boolean {
  return !one || !other || Math.hypot(...one.map((value, at) => value - other[at]!)) < farthest;
}
