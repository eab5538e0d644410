/** The sub-groups that a personal search looks in until the user chooses others. */
export const default_subsets: readonly string[] = [
  'serum',
  'treatment',
  'toner',
  'moisturizing gel',
  'moisturizing lotion',
  'day cream',
  'day cream spf',
  'night cream',
  'gel cleanser',
  'foam cleanser',
];
