import type { TextKey } from '@/language/textKey';
import type { PaletteColor } from '@/design-system/colors/palette';

/** Colours of the palette, of which the screens choose a shade. */
type ColorFamily = 'red' | 'orange' | 'blueGray' | 'lightBlue' | 'lime' | 'green';

/** One step of a scale. */
export interface ScaleEntry<Value extends number | string = number | string> {
  value: Value;
  emoji: string;
  label: TextKey;
  description: TextKey;
  color: ColorFamily | null;
  /** What the skin may like on such a day. */
  advice?: TextKey;
}

export const shadeOf = (family: ColorFamily, step: 30 | 50): PaletteColor => `${family}${step}`;

const ratingEntry = <Rating extends number>(value: Rating, emoji: string, color: ColorFamily) => ({
  value,
  emoji,
  color,
  label: `routines.skinRating.rating.${value}.label` as const,
  description: `routines.skinRating.rating.${value}.description` as const,
});

/** How the skin feels, from the worst to the best. */
export const skinRatingScale: Readonly<Record<number, ScaleEntry<number>>> = {
  1: ratingEntry(1, '😣', 'red'),
  2: ratingEntry(2, '🙁', 'orange'),
  3: ratingEntry(3, '😐', 'blueGray'),
  4: ratingEntry(4, '🙂', 'lightBlue'),
  5: ratingEntry(5, '😊', 'lime'),
  6: ratingEntry(6, '🤩', 'green'),
};

const moodEntry = <Mood extends string>(value: Mood, emoji: string, assetName: string = value) => ({
  value,
  emoji,
  assetName,
  color: null,
  label: `routines.moodRating.mood.${value}.label` as const,
  description: `routines.moodRating.mood.${value}.description` as const,
  advice: `routines.moodRating.mood.${value}.advice` as const,
});

export const moodScale: Readonly<Record<string, ScaleEntry<string> & { assetName: string }>> = {
  radiant: moodEntry('radiant', '✨'),
  content: moodEntry('content', '🪷'),
  productive: moodEntry('productive', '🔥', 'focused'),
  stressed: moodEntry('stressed', '🌩️'),
  unsettled: moodEntry('unsettled', '🌪️'),
  reflective: moodEntry('reflective', '🪞'),
};

const scales = { skinRating: skinRatingScale, moodRating: moodScale };

export type ScaleName = keyof typeof scales;

/** The step of a scale that a log names; undefined for logs of versions with other steps. */
export function scaleEntryOf(
  scale: ScaleName,
  rating: number | string | null | undefined,
): ScaleEntry | undefined {
  const entries: Readonly<Record<string, ScaleEntry>> = scales[scale];
  return rating !== null && rating !== undefined && Object.hasOwn(entries, rating)
    ? entries[rating]
    : undefined;
}
