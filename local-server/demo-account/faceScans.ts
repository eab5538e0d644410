import type { SkinSigns } from '../faces/judgeSkin';

export interface DemoFaceScan {
  daysAgo: number;
  /** How the skin was on that day, 1 to 6. */
  rating: number;
  /** What the scanner sees in the photos. */
  signs: SkinSigns;
  /** How the user liked the result. */
  stars: number;
}

const seen = ['forehead', 'cheeks', 'nose', 'mouth'] as const;
const calm: SkinSigns = { seen, red: [], shining: [] };

/** Two scans, far enough apart to be compared. */
export const faceScans: readonly [DemoFaceScan, DemoFaceScan] = [
  { daysAgo: 78, rating: 2, signs: { seen, red: ['cheeks'], shining: ['forehead'] }, stars: 4 },
  { daysAgo: 10, rating: 4, signs: calm, stars: 4.5 },
];

/** The photos that the diary has of that day, compared with the first scan. */
export const progressScan = { daysAgo: 14, signs: calm };
