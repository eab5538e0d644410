/** How good a formula is on the whole: unknown, bad, or one to three thumbs. */
export const baseScoreMapper: Readonly<Record<number, string>> = {
  [-1]: '🔦',
  0: '❌',
  1: '👍',
  2: '👍👍',
  3: '👍👍👍',
};
