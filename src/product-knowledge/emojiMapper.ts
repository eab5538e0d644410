import { Platform } from 'react-native';

import { emojis, sameEmoji } from './emojis';

export interface EmojiEntry {
  emoji?: string;
}

type Outcomes = Readonly<Record<string, EmojiEntry>>;

const entries = new Map<string, EmojiEntry>(
  Object.entries({ ...emojis, velora: Platform.OS === 'ios' ? '✨' : '🌟' }).map(([key, emoji]) => [
    key,
    { emoji },
  ]),
);

const outcomes = (...names: string[]): Outcomes =>
  Object.fromEntries(names.map((name) => [name, entries.get(name) ?? {}]));

/** The possible results for each skin dimension, which have words but no emoji. */
const dimensionOutcomes = {
  acne_proneness: outcomes('mostly clear', 'occasional breakout', 'congested'),
  sensitivity: outcomes('resistant', 'sensitive', 'very sensitive'),
  elasticity: outcomes('elastic', 'somewhat elastic', 'not elastic'),
  tone: outcomes('even tone', 'uneven tone'),
  texture: outcomes('smooth', 'visible pores'),
};

for (const [key, source] of Object.entries(sameEmoji)) entries.set(key, entries.get(source) ?? {});

/** The picture beside a word of the app's vocabulary. An unknown word has none: callers choose their own. */
export const emojiMapper: Readonly<Record<string, EmojiEntry>> & typeof dimensionOutcomes = {
  ...Object.fromEntries(entries),
  ...dimensionOutcomes,
};
