/** The keys of the words for levels, such as those of allergens and fragrance. */
export const lvlMap: Readonly<Record<string, string>> = {
  '-1': 'unknown',
  '0': 'zero',
  '1': 'low',
  '2': 'medium',
  '3': 'high',
};
