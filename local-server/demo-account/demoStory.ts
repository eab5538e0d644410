export type PhotoRegion = 'full_front' | 'left_side' | 'right_side' | 'forehead' | 'nose_mouth';

/** A period of the demo user's past, with its own skin, moods and diligence. */
export interface Chapter {
  /** The period's first day, counted in days before the first start; it ends where the next period begins. */
  begins: number;
  /** The share of mornings and evenings with the whole routine. */
  mornings: number;
  evenings: number;
  /** Skin ratings to draw from; a rating that is listed twice is twice as likely. */
  ratings: readonly number[];
  moods: readonly string[];
  /** Skin tags that go with ratings up to 3, and with better ones. */
  complaints: readonly string[];
  praise: readonly string[];
  absent?: readonly number[];
}

/** Oily skin with spots slowly clears up; a hard week at work throws it back, and the streak since is unbroken. */
const chapters: readonly Chapter[] = [
  {
    begins: 91,
    mornings: 0.7,
    evenings: 0.55,
    ratings: [2, 2, 3, 3],
    moods: ['reflective', 'unsettled', 'content', 'productive'],
    complaints: ['excess oil', 'midday shine', 'new breakouts', 'visible blackheads', 'visible pores'],
    praise: ['smooth'],
    absent: [87, 82, 81, 74],
  },
  {
    begins: 70,
    mornings: 0.85,
    evenings: 0.75,
    ratings: [3, 3, 4, 4, 4],
    moods: ['content', 'productive', 'content', 'reflective', 'radiant'],
    complaints: ['oily t-zone', 'visible blackheads', 'acne marks'],
    praise: ['balanced oil', 'smooth', 'hydrated', 'soothed'],
    absent: [61],
  },
  {
    begins: 41,
    mornings: 0.3,
    evenings: 0,
    ratings: [1, 2, 2],
    moods: ['stressed', 'stressed', 'unsettled'],
    complaints: [
      'stress acne',
      'new breakouts',
      'excess oil',
      'chin/jawline acne',
      'midday shine',
      'congested',
    ],
    praise: ['smooth'],
  },
  {
    begins: 34,
    mornings: 0.9,
    evenings: 0.85,
    ratings: [2, 3, 3, 4],
    moods: ['content', 'reflective', 'productive'],
    complaints: ['acne marks', 'slight redness', 'oily t-zone'],
    praise: ['soothed', 'smooth', 'balanced oil'],
  },
  {
    begins: 22,
    mornings: 0.95,
    evenings: 0.9,
    ratings: [4, 4, 5],
    moods: ['content', 'productive', 'radiant', 'reflective'],
    complaints: ['oily t-zone'],
    praise: ['balanced oil', 'clear', 'smooth', 'hydrated', 'even tone'],
  },
  {
    begins: 13,
    mornings: 0.9,
    evenings: 0,
    ratings: [4],
    moods: ['reflective'],
    complaints: ['oily t-zone'],
    praise: ['smooth', 'balanced oil'],
  },
  {
    begins: 12,
    mornings: 1,
    evenings: 1,
    ratings: [4, 5, 5, 5, 6],
    moods: ['radiant', 'content', 'productive', 'content'],
    complaints: ['oily t-zone'],
    praise: ['clear', 'smooth', 'balanced oil', 'minimal pores', 'glowing', 'even tone'],
  },
];

export const chapterOf = (daysAgo: number): Chapter =>
  chapters.findLast(({ begins }) => begins >= daysAgo) ?? chapters[0]!;

export const notes: Readonly<Record<number, string>> = {
  90: 'New start: one cleanser, one cream, sunscreen, and acid twice a week. No experiments.',
  84: 'Tight after washing. Half a pump of cleanser is enough.',
  76: 'Forehead and chin are still the worst. It says eight weeks, so I wait.',
  66: 'No new spots this week. The old ones are fading.',
  58: 'A day at the beach and I forgot to reapply. Nose is a bit red.',
  50: 'Somebody asked what I do differently. Sleep, mostly.',
  42: 'Trade fair from tomorrow. Twelve-hour days.',
  40: 'Pizza at midnight, bed at two. Didn’t wash my face.',
  38: 'Three new spots on the chin, right before the presentation.',
  36: 'Skipped the evenings again. Shiny by noon.',
  34: 'It’s over. Slept ten hours and did the whole routine.',
  27: 'The spots are flat now. Not touching them paid off.',
  20: 'Wind all day, cheeks felt dry. A little more cream than usual.',
  13: 'Fell asleep on the sofa. Skin forgives one evening.',
  8: 'Forehead is smooth when I run a finger over it. That’s new.',
  2: 'Best my skin has looked since school.',
};

const wholeFace: readonly PhotoRegion[] = ['full_front', 'left_side', 'right_side'];

export const photoDays: Readonly<Record<number, readonly PhotoRegion[]>> = {
  90: wholeFace,
  76: ['full_front', 'forehead'],
  62: ['full_front'],
  48: wholeFace,
  38: ['full_front', 'nose_mouth'],
  27: ['full_front', 'nose_mouth'],
  14: ['full_front', 'forehead'],
  2: wholeFace,
};
