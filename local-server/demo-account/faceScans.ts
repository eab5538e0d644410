import type { SkinSigns } from '../faces/judgeSkin';

export interface DemoFaceScan {
  daysAgo: number;
  /** How the skin was on that day, 1 to 6. */
  rating: number;
  /** What the scanner sees in the photos. */
  signs: SkinSigns;
  concerns: Readonly<Record<string, number>>;
  /** How the user liked the result. */
  stars: number;
}

const ofProfile = { concern_mild_acne: 3, concern_blackheads: 2, concern_pores: 1 };

/** Two scans, far enough apart to be compared. */
export const faceScans: readonly DemoFaceScan[] = [
  {
    daysAgo: 78,
    rating: 2,
    signs: { red: ['cheeks'], shining: ['forehead'] },
    concerns: { ...ofProfile, concern_redness: 2 },
    stars: 4,
  },
  { daysAgo: 19, rating: 4, signs: { red: [], shining: [] }, concerns: ofProfile, stars: 4.5 },
];
