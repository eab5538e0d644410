import type { PictureName } from '@/assets/pictures/pictures';

/** What of the face a photo can show, in this order everywhere, each with its drawing. */
export const faceScannerImages = {
  full_front: 'face_front',
  left_side: 'face_left',
  right_side: 'face_right',
  forehead: 'face_forehead',
  nose_mouth: 'face_mouth_nose',
  eye: 'face_eye',
} as const satisfies Record<string, PictureName>;

export type FaceRegion = keyof typeof faceScannerImages;

export const faceRegions = Object.keys(faceScannerImages) as FaceRegion[];

/** In points: the forehead is wide, all else is high. */
export const photoSizeOf = (region: string) =>
  region === 'forehead' ? { width: 1306, height: 768 } : { width: 768, height: 1306 };

export const isFaceRegion = (value: unknown): value is FaceRegion =>
  typeof value === 'string' && Object.hasOwn(faceScannerImages, value);
