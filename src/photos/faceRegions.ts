import type { PictureName } from '@/assets/pictures/pictures';

/** The parts of a face that a photo can show, in the order in which they are always shown, each with its drawing. */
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

/** A photo's size in points: wide for the forehead, high for all other regions. */
export const photoSizeOf = (region: string) =>
  region === 'forehead' ? { width: 1306, height: 768 } : { width: 768, height: 1306 };

export const isFaceRegion = (value: unknown): value is FaceRegion =>
  typeof value === 'string' && Object.hasOwn(faceScannerImages, value);
