interface CategoryBase {
  consistency: readonly string[];
  sub_group: readonly string[];
}

/** Textures and sub-groups that collections and quick searches share. */
export const categoryBases = {
  cleanser: {
    consistency: ['gel', 'foam', 'cream', 'water', 'wash', 'liquid', 'fluid', 'milk', 'lotion', 'mousse'],
    sub_group: ['gel cleanser', 'foam cleanser', 'cream cleanser', 'face wash'],
  },
  oil_cleansers: {
    consistency: ['oil', 'balm', 'heavy cream', 'butter', 'cream'],
    sub_group: ['oil cleanser', 'cream cleanser', 'face wash'],
  },
  moisturizer: {
    light: {
      consistency: ['gel', 'lotion', 'light cream', 'milk', 'fluid', 'cream'],
      sub_group: ['moisturizing gel', 'moisturizing lotion', 'day cream', 'day cream spf'],
    },
    heavy: {
      consistency: ['heavy cream', 'butter', 'balm', 'cream'],
      sub_group: [
        'moisturizing gel',
        'moisturizing lotion',
        'day cream',
        'day cream spf',
        'night cream',
        'face balm and butter',
      ],
    },
  },
  serums: {
    consistency: [
      'foam',
      'mousse',
      'water',
      'wash',
      'liquid',
      'fluid',
      'milk',
      'lotion',
      'oil',
      'gel',
      'light cream',
      'cream',
    ],
    sub_group: [
      'serum',
      'treatment',
      'toner',
      'peeling exfoliator',
      'treatment mask',
      'cleansing and peeling mask',
    ],
  },
  sunscreen: { sub_group: ['sun protection', 'day cream spf'] },
} as const satisfies Record<
  string,
  CategoryBase | Record<string, CategoryBase> | Pick<CategoryBase, 'sub_group'>
>;
