/** The words for how much of something a product holds. */
export const lvlMap: Readonly<Record<string, string>> = {
  '-1': 'unknown',
  '0': 'zero',
  '1': 'low',
  '2': 'medium',
  '3': 'high',
};
