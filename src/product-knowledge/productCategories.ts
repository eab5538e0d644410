export type EvaluationStep = 'cleanser' | 'moisturizer' | 'serum';

export interface ProductCategory {
  title: string;
  /** The routine step under which products of the category are evaluated. */
  evaluation_step?: EvaluationStep;
  showInFilter: boolean;
  mainPage?: boolean;
  /** The category's sub-groups. Like the titles, they are text keys under `categories.`. */
  data: readonly string[];
}

export const productCategories: readonly ProductCategory[] = [
  {
    title: 'cleanser',
    evaluation_step: 'cleanser',
    showInFilter: true,
    mainPage: true,
    data: [
      'gel cleanser',
      'micellar water',
      'foam cleanser',
      'cream cleanser',
      'face wash',
      'oil cleanser',
      'cleansing wipes',
      'cleansing bar',
      'makeup remover',
    ],
  },
  {
    title: 'moisturizer',
    evaluation_step: 'moisturizer',
    showInFilter: true,
    mainPage: true,
    data: [
      'moisturizing gel',
      'moisturizing lotion',
      'day cream',
      'day cream spf',
      'night cream',
      'face balm and butter',
      'eye cream',
    ],
  },
  { title: 'toner', evaluation_step: 'serum', showInFilter: true, mainPage: true, data: ['toner'] },
  {
    title: 'exfoliator',
    evaluation_step: 'serum',
    showInFilter: true,
    data: ['scrub', 'peeling exfoliator'],
  },
  {
    title: 'actives',
    evaluation_step: 'serum',
    showInFilter: true,
    mainPage: true,
    data: ['serum', 'treatment'],
  },
  {
    title: 'mask',
    evaluation_step: 'serum',
    showInFilter: true,
    mainPage: true,
    data: ['treatment mask', 'cleansing and peeling mask', 'sheet mask', 'clay and mud mask'],
  },
  {
    title: 'makeup',
    evaluation_step: 'moisturizer',
    showInFilter: false,
    data: ['bb and cc cream', 'concealer', 'foundation', 'eye makeup', 'makeup'],
  },
  {
    title: 'suncare',
    evaluation_step: 'moisturizer',
    showInFilter: true,
    data: ['sun protection', 'aftersun'],
  },
  {
    title: 'body care',
    evaluation_step: 'moisturizer',
    showInFilter: false,
    data: [
      'bath and shower gel',
      'body cream',
      'body milk and lotion',
      'body balm and butter',
      'hand cream',
      'hand soap',
      'foot care',
      'intimate hygiene',
    ],
  },
  { title: 'oil', evaluation_step: 'moisturizer', showInFilter: true, data: ['face oil', 'body oil'] },
  { title: 'lip care', evaluation_step: 'moisturizer', showInFilter: true, data: ['lip care'] },
  { title: 'lip stick', showInFilter: false, data: ['lip stick'] },
  { title: 'haircare', showInFilter: false, data: ['shampoo', 'conditioner', 'haircare'] },
  { title: 'perfume', showInFilter: false, data: ['perfume'] },
  { title: 'shaving', showInFilter: false, data: ['shaving'] },
  { title: 'deodorant', showInFilter: false, data: ['deodorant', 'deodorant cream'] },
  { title: 'nail care', showInFilter: false, data: ['nail care'] },
  { title: 'oral care', showInFilter: false, data: ['oral care'] },
  { title: 'sanitizer', showInFilter: false, data: ['sanitizer'] },
];

export const all_sub_groups: readonly string[] = [
  ...new Set(productCategories.flatMap((category) => category.data)),
];

const faceCategories: readonly string[] = [
  'moisturizer',
  'toner',
  'exfoliator',
  'actives',
  'mask',
  'suncare',
  'oil',
];

/** Whether products of a kind stay on the face, unlike cleansers, make-up and body care. Without a kind they may. */
export function staysOnFace(sub_group: string | null | undefined): boolean {
  const category = sup_groups_to_super_groups[sub_group ?? ''];
  return category === undefined || faceCategories.includes(category);
}

export const productCategoriesFilter = productCategories.filter((category) => category.showInFilter);

export const mainCategories: readonly string[] = productCategories
  .filter((category) => category.mainPage)
  .map((category) => category.title);

export const sup_groups_to_super_groups: Readonly<Record<string, string>> = Object.fromEntries(
  productCategories.flatMap((category) => category.data.map((sub_group) => [sub_group, category.title])),
);

export const mainCategoriesOrdered = ['cleanser', 'moisturizer', 'suncare', 'actives'] as const;

/** The short list of kinds that the scanner offers before an ingredient analysis. */
export const storeModeMainCategories = [
  'cleanser',
  'moisturizer',
  'actives',
  'suncare',
  'oil cleanser',
  'body cream',
] as const;
