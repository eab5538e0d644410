/** The emojis for a formula's quality: unknown, bad, or one to three thumbs. */
export const baseScoreMapper: Readonly<Record<number, string>> = {
  [-1]: '🔦',
  0: '❌',
  1: '👍',
  2: '👍👍',
  3: '👍👍👍',
};
