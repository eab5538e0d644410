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

export const subset_of_subs = {
  cleanser: ['gel cleanser', 'foam cleanser', 'cream cleanser', 'face wash', 'oil cleanser'],
  moisturizer: [
    'moisturizing gel',
    'moisturizing lotion',
    'day cream',
    'day cream spf',
    'night cream',
    'face balm and butter',
  ],
  actives: ['serum', 'treatment', 'toner'],
} as const satisfies Record<string, readonly string[]>;
