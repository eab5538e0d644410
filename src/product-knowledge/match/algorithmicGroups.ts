/** The kinds of product that the scoring tells apart, in display order. */
export const algorithmic_groups_ordered = [
  'moisturizer',
  'cleanser',
  'toner',
  'serum',
  'treatment',
  'exfoliator',
  'sun protection',
  'oil cleanser',
  'body cream',
  'treatment mask',
  'cleansing mask',
  'oil',
  'body cleanser',
  'lip balm',
  'makeup',
  'haircare',
  'other',
] as const;
export type AlgorithmicGroup = (typeof algorithmic_groups_ordered)[number];

export const algorithmic_groups: Readonly<Record<string, AlgorithmicGroup | ''>> = {
  '': '',
  'day cream': 'moisturizer',
  foundation: 'moisturizer',
  'day cream spf': 'moisturizer',
  'eye cream': 'moisturizer',
  'night cream': 'moisturizer',
  'moisturizing lotion': 'moisturizer',
  'moisturizing gel': 'moisturizer',
  'face balm and butter': 'moisturizer',
  concealer: 'moisturizer',
  'bb and cc cream': 'moisturizer',
  aftersun: 'moisturizer',
  serum: 'serum',
  toner: 'serum',
  'body cream': 'body cream',
  'hand cream': 'body cream',
  'body milk and lotion': 'body cream',
  'foot care': 'body cream',
  'body balm and butter': 'body cream',
  'treatment mask': 'treatment mask',
  'sheet mask': 'treatment mask',
  'bath and shower gel': 'body cleanser',
  'hand soap': 'body cleanser',
  'intimate hygiene': 'body cleanser',
  'cream cleanser': 'cleanser',
  'face wash': 'cleanser',
  'gel cleanser': 'cleanser',
  'micellar water': 'cleanser',
  'foam cleanser': 'cleanser',
  'makeup remover': 'cleanser',
  'cleansing wipes': 'cleanser',
  'cleansing bar': 'cleanser',
  treatment: 'treatment',
  'lip care': 'lip balm',
  'lip stick': 'lip balm',
  'face oil': 'oil',
  'body oil': 'oil',
  'peeling exfoliator': 'exfoliator',
  scrub: 'exfoliator',
  'sun protection': 'sun protection',
  'cleansing and peeling mask': 'cleansing mask',
  'clay and mud mask': 'cleansing mask',
  'oil cleanser': 'oil cleanser',
  makeup: 'makeup',
  'eye makeup': 'makeup',
  shampoo: 'haircare',
  conditioner: 'haircare',
  haircare: 'haircare',
  perfume: 'other',
  shaving: 'other',
  deodorant: 'other',
  'deodorant cream': 'other',
  'nail care': 'other',
  'oral care': 'other',
  sanitizer: 'other',
};

const groupOfSubGroup = new Map(Object.entries(algorithmic_groups));

/**
 * The group by which a product is judged. A missing or unknown sub-group counts as `default`, while the empty
 * one keeps the empty group, which is judged on nothing.
 */
export const algorithmicGroupOf = (sub_group: string | null | undefined): AlgorithmicGroup | '' | 'default' =>
  (sub_group == null ? undefined : groupOfSubGroup.get(sub_group)) ?? 'default';

/** The sub-group that the ingredient analysis sends on behalf of a group. */
export const algorithmic_groups_ordered_map: Readonly<Record<AlgorithmicGroup, string>> = {
  moisturizer: 'day cream',
  cleanser: 'gel cleanser',
  serum: 'serum',
  toner: 'serum',
  exfoliator: 'peeling exfoliator',
  'sun protection': 'sun protection',
  'body cream': 'body cream',
  treatment: 'treatment',
  'treatment mask': 'treatment mask',
  'cleansing mask': 'cleansing and peeling mask',
  'oil cleanser': 'oil cleanser',
  oil: 'face oil',
  'body cleanser': 'bath and shower gel',
  'lip balm': 'lip care',
  makeup: 'makeup',
  haircare: 'haircare',
  other: 'shaving',
};

/** The consistency that the ingredient analysis sends on behalf of a group. */
export const groups_to_textures_short: Readonly<Record<AlgorithmicGroup, string>> = {
  moisturizer: 'cream',
  cleanser: 'gel',
  serum: 'liquid',
  toner: 'liquid',
  exfoliator: 'gel',
  'sun protection': 'cream',
  'body cream': 'cream',
  treatment: 'cream',
  'treatment mask': 'cream',
  'cleansing mask': 'cream',
  'oil cleanser': 'oil',
  oil: 'oil',
  'body cleanser': 'gel',
  'lip balm': 'solid',
  makeup: 'other',
  haircare: 'liquid',
  other: 'cream',
};

export interface GroupExclusions {
  exclusion_concerns: readonly string[];
  explanation: string;
  /** Whether products of the group aren't face care, and get no score at all. */
  general_exclusion?: boolean;
}

/** Concerns on which products of a group are never judged. */
export const exclusionCategories: Readonly<Record<string, GroupExclusions>> = {
  'body cleanser': {
    exclusion_concerns: [
      'concern_dullness',
      'concern_puffiness',
      'concern_fine_lines',
      'concern_acne_scars',
      'concern_dark_circles',
      'concern_loss_of_elasticity',
      'concern_wrinkles',
    ],
    explanation: 'body cleanser',
  },
  'body cream': {
    exclusion_concerns: ['concern_dark_circles', 'concern_puffiness', 'concern_dullness'],
    explanation: 'body cream',
  },
  cleanser: {
    exclusion_concerns: [
      'concern_dark_circles',
      'concern_wrinkles',
      'concern_acne_scars',
      'concern_fine_lines',
      'concern_loss_of_elasticity',
    ],
    explanation: 'cleanser',
  },
  'cleansing mask': {
    exclusion_concerns: [
      'concern_dark_circles',
      'concern_wrinkles',
      'concern_fine_lines',
      'concern_loss_of_elasticity',
    ],
    explanation: 'cleansing mask',
  },
  'lip balm': {
    exclusion_concerns: [
      'condition_eczema',
      'condition_rosacea',
      'concern_eczema',
      'concern_rosacea',
      'concern_mild_acne',
      'concern_inflamed_acne',
      'concern_acne_scars',
      'concern_blackheads',
      'concern_whiteheads',
      'concern_wrinkles',
      'concern_fine_lines',
      'concern_loss_of_elasticity',
      'concern_pores',
      'concern_dullness',
      'concern_hyperpigmentation',
      'concern_uneven_texture',
      'concern_dark_circles',
      'concern_puffiness',
      'concern_sensitive_skin',
      'concern_redness',
      'concern_sensitized',
      'concern_very_dry_skin',
    ],
    explanation: 'lip balm',
  },
  'oil cleanser': {
    exclusion_concerns: [
      'concern_dark_circles',
      'concern_wrinkles',
      'concern_fine_lines',
      'concern_acne_scars',
      'concern_loss_of_elasticity',
    ],
    explanation: 'oil cleanser',
  },
  'sun protection': {
    exclusion_concerns: [
      'concern_dark_circles',
      'concern_fine_lines',
      'concern_wrinkles',
      'concern_puffiness',
      'concern_dullness',
      'concern_acne_scars',
    ],
    explanation: 'sun protection',
  },
  haircare: { exclusion_concerns: [], explanation: '', general_exclusion: true },
  makeup: { exclusion_concerns: [], explanation: '', general_exclusion: true },
  other: { exclusion_concerns: [], explanation: '', general_exclusion: true },
};

export const notFaceCare: readonly string[] = Object.entries(exclusionCategories)
  .filter(([, exclusions]) => exclusions.general_exclusion)
  .map(([group]) => group);

/** Whether products of a group can be judged at all; those without any group can't. */
export const isFaceCare = (group: string | null | undefined): boolean =>
  Boolean(group) && !notFaceCare.includes(group!);
