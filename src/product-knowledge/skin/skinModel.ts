/** The terms in which the app describes skin. Products have a score for each skin type and each concern. */
export const skinTypes = ['combination', 'oily', 'normal', 'dry'] as const;
export type SkinType = (typeof skinTypes)[number];

export const skin_concerns = [
  'concern_mild_acne',
  'concern_inflamed_acne',
  'concern_acne_scars',
  'concern_eczema',
  'concern_rosacea',
  'concern_dark_circles',
  'concern_dullness',
  'concern_fine_lines',
  'concern_hyperpigmentation',
  'concern_sensitized',
  'concern_loss_of_elasticity',
  'concern_pores',
  'concern_blackheads',
  'concern_whiteheads',
  'concern_puffiness',
  'concern_redness',
  'concern_sensitive_skin',
  'concern_uneven_texture',
  'concern_very_dry_skin',
  'concern_wrinkles',
] as const;
export type ConcernKey = (typeof skin_concerns)[number];

/** What the app knows of a person's skin. Stored values may be missing, or from an older version of these lists. */
export interface SkinProfile {
  skinType?: string | null;
  skinConcerns?: readonly string[] | null;
}

export const available_skin_concerns = [
  ...skinTypes,
  'concern_fine_lines',
  'concern_pores',
  'concern_dark_circles',
  'concern_mild_acne',
  'concern_acne_scars',
  'concern_sensitive_skin',
  'concern_puffiness',
  'concern_blackheads',
  'concern_whiteheads',
  'concern_uneven_texture',
  'concern_wrinkles',
  'concern_redness',
  'concern_dullness',
  'concern_hyperpigmentation',
  'concern_inflamed_acne',
  'concern_very_dry_skin',
  'concern_loss_of_elasticity',
  'concern_sensitized',
] as const;

export const skinConditions: readonly string[] = [];
export const conditionException = 'No medical conditions';

export type ConcernDimension =
  | 'dimension_sensitivity'
  | 'dimension_acne_proneness'
  | 'dimension_elasticity'
  | 'dimension_tone'
  | 'dimension_texture';
export type SkinDimension = ConcernDimension | 'dimension_oiliness';

/** Every concern under exactly one dimension. */
export const skin_dimensions_DB_unique = {
  dimension_sensitivity: [
    'concern_sensitive_skin',
    'concern_sensitized',
    'concern_very_dry_skin',
    'concern_rosacea',
    'concern_eczema',
    'concern_redness',
  ],
  dimension_acne_proneness: [
    'concern_inflamed_acne',
    'concern_mild_acne',
    'concern_blackheads',
    'concern_whiteheads',
  ],
  dimension_elasticity: ['concern_wrinkles', 'concern_loss_of_elasticity', 'concern_fine_lines'],
  dimension_tone: [
    'concern_hyperpigmentation',
    'concern_acne_scars',
    'concern_dullness',
    'concern_dark_circles',
    'concern_puffiness',
  ],
  dimension_texture: ['concern_uneven_texture', 'concern_pores'],
} as const satisfies Record<ConcernDimension, readonly ConcernKey[]>;

/** Skin dimensions with all their concerns, of which some belong to two: redness also changes the tone. */
export const skin_dimensions_DB = {
  dimension_sensitivity: [
    'concern_sensitive_skin',
    'concern_redness',
    'concern_sensitized',
    'concern_very_dry_skin',
    'concern_eczema',
    'concern_rosacea',
  ],
  dimension_acne_proneness: [
    'concern_mild_acne',
    'concern_inflamed_acne',
    'concern_pores',
    'concern_whiteheads',
    'concern_blackheads',
  ],
  dimension_elasticity: ['concern_wrinkles', 'concern_fine_lines', 'concern_loss_of_elasticity'],
  dimension_tone: [
    'concern_dullness',
    'concern_hyperpigmentation',
    'concern_dark_circles',
    'concern_redness',
    'concern_puffiness',
    'concern_acne_scars',
  ],
  dimension_texture: ['concern_uneven_texture', 'concern_pores'],
} as const satisfies Record<ConcernDimension, readonly ConcernKey[]>;

/** The skin dimension of each concern; of two dimensions, the later one. */
export const skin_dimensions_DB_reverse = Object.fromEntries(
  Object.entries(skin_dimensions_DB).flatMap(([dimension, concerns]) =>
    concerns.map((concern) => [concern, dimension]),
  ),
) as Readonly<Record<ConcernKey, ConcernDimension>>;

/** The possible values of each skin dimension, except for oiliness from the worst to the best. */
export const skin_dimensions_values = {
  dimension_oiliness: ['dry', 'oily', 'combination', 'normal'],
  dimension_sensitivity: ['very sensitive', 'sensitive', 'resistant'],
  dimension_acne_proneness: ['congested', 'occasional breakout', 'clear'],
  dimension_elasticity: ['not elastic', 'somewhat elastic', 'elastic'],
  dimension_tone: ['uneven tone', 'even tone'],
  dimension_texture: ['irregular', 'mostly smooth', 'smooth'],
} as const satisfies Record<SkinDimension, readonly string[]>;

export const dimension_to_template_map = {
  dimension_sensitivity: 'concern_sensitive_skin',
  dimension_acne_proneness: 'concern_mild_acne',
  dimension_elasticity: 'concern_fine_lines',
  dimension_tone: 'concern_hyperpigmentation',
  dimension_texture: 'concern_uneven_texture',
} as const satisfies Record<ConcernDimension, ConcernKey>;

export const not_dimension_modifiers = ['concern_puffiness', 'concern_dark_circles'] as const;

export const fitzpatrickMap = {
  1: { name: 'Type 1', description: 'Always burns, never tans', color: '#F3D0B0' },
  2: { name: 'Type 2', description: 'Usually burns, tans poorly', color: '#E8B48F' },
  3: { name: 'Type 3', description: 'Tans after initial burn, then tans well', color: '#D39D7C' },
  4: { name: 'Type 4', description: 'Tans well', color: '#BA7750' },
  5: { name: 'Type 5', description: 'Rarely burns', color: '#A45D2C' },
  6: { name: 'Type 6', description: 'Never burns', color: '#3A1F1C' },
} as const;
