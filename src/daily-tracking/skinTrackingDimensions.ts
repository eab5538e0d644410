import type { GoalKey } from '@/product-knowledge/skin/skinGoals';
import type { ConcernKey, SkinType } from '@/product-knowledge/skin/skinModel';

/** What a tag says about the skin. */
export type TagCategory = 'negative' | 'neutral' | 'positive';

/** One side of the skin that a rating can tell about. */
export interface SkinTrackingDimension {
  tracking_dimension: string;
  /** The end of the text key of the heading above the tags: `routines.skinRating.skin_tag_groups.…`. */
  tracking_dimension_key: string;
  /** The concerns and skin types for which this side of the skin matters. */
  relevant_concerns: readonly (ConcernKey | SkinType)[];
  /** The states of this side of the skin from the worst to the best, in step with the skin rating. */
  scale: Readonly<Record<1 | 2 | 3 | 4 | 5 | 6, string>>;
  /** Ids that are stored with a rating; a tag that several dimensions have is one choice. */
  tags: Readonly<Record<TagCategory, readonly string[]>>;
  /** What products can do for this side of the skin. */
  related_routine_goals: readonly GoalKey[];
}

export const skinTrackingDimensions: readonly SkinTrackingDimension[] = [
  {
    tracking_dimension: 'Oiliness',
    tracking_dimension_key: 'oiliness_shine',
    relevant_concerns: ['oily', 'combination'],
    scale: {
      1: 'Very oily, shiny all over',
      2: 'Notably oily in some areas',
      3: 'Balanced or mild shine in T-zone',
      4: 'Slight dryness or minimal shine',
      5: 'Comfortably balanced',
      6: 'Perfectly balanced, neither oily nor dry',
    },
    tags: {
      negative: ['excess oil', 'shiny', 'oily t-zone', 'midday shine'],
      neutral: [],
      positive: ['balanced oil'],
    },
    related_routine_goals: ['Regulates_Sebum_production', 'Exfoliates_outer_skin_layer'],
  },
  {
    tracking_dimension: 'Dryness / Dehydration',
    tracking_dimension_key: 'dryness_dehydration',
    relevant_concerns: ['concern_very_dry_skin', 'dry'],
    scale: {
      1: 'Very dry, tight, or flaky',
      2: 'Some dryness in patches',
      3: 'Slight dryness, manageable',
      4: 'Mostly hydrated',
      5: 'Well hydrated',
      6: 'Fully hydrated, no dryness',
    },
    tags: {
      negative: ['flaky', 'tight', 'dehydrated', 'dry patches'],
      neutral: [],
      positive: ['hydrated', 'plump'],
    },
    related_routine_goals: ['Soothes_and_calms_skin', 'Replenish_lipid_pool'],
  },
  {
    tracking_dimension: 'Mild Breakouts / Pore Care',
    tracking_dimension_key: 'mild_breakouts_pore_issues',
    relevant_concerns: ['concern_mild_acne', 'concern_pores', 'concern_whiteheads', 'concern_blackheads'],
    scale: {
      1: 'Persistent or widespread mild acne',
      2: 'Frequent whiteheads/blackheads in several areas',
      3: 'Moderate congestion or multiple small breakouts',
      4: 'A few clogged pores or small bumps',
      5: 'Very minimal congestion',
      6: 'No new breakouts, pores look clear',
    },
    tags: {
      negative: ['congested', 'visible pores', 'visible blackheads', 'new breakouts'],
      neutral: [],
      positive: ['clear', 'minimal pores', 'smooth'],
    },
    related_routine_goals: [
      'Antiinflammatory_acne',
      'Pore_unclogging',
      'Regulates_Sebum_production',
      'Exfoliates_outer_skin_layer',
    ],
  },
  {
    tracking_dimension: 'Tone Evenness',
    tracking_dimension_key: 'tone_evenness',
    relevant_concerns: [
      'concern_dullness',
      'concern_hyperpigmentation',
      'concern_dark_circles',
      'concern_redness',
      'concern_puffiness',
      'concern_acne_scars',
    ],
    scale: {
      1: 'Very uneven or dull tone',
      2: 'Uneven in some areas',
      3: 'Slight unevenness, moderately bright',
      4: 'Mostly even, minimal discoloration',
      5: 'Bright with very minimal unevenness',
      6: 'Even, bright, and uniform',
    },
    tags: {
      negative: ['uneven tone', 'dull', 'discoloration', 'acne marks'],
      neutral: [],
      positive: ['even tone', 'glowing', 'radiant'],
    },
    related_routine_goals: [
      'Controls_melanin',
      'Exfoliates_outer_skin_layer',
      'Soothes_and_calms_skin',
      'Antioxidant',
      'Antioxidant_not_vitamin_C',
      'Good_against_dark_circles',
      'Replenish_lipid_pool',
      'Stimulates_collagen',
    ],
  },
  {
    tracking_dimension: 'Texture Smoothness',
    tracking_dimension_key: 'texture_smoothness',
    relevant_concerns: ['concern_uneven_texture', 'concern_pores'],
    scale: {
      1: 'Rough, visibly uneven texture',
      2: 'Some bumpiness or large pores',
      3: 'Slight unevenness, somewhat smooth',
      4: 'Mostly smooth texture',
      5: 'Very smooth with minimal texture',
      6: 'Silky-smooth, very refined',
    },
    tags: { negative: ['rough texture', 'bumpy'], neutral: [], positive: ['smooth'] },
    related_routine_goals: [
      'Exfoliates_outer_skin_layer',
      'Stimulates_collagen',
      'Pore_unclogging',
      'Regulates_Sebum_production',
    ],
  },
  {
    tracking_dimension: 'Wrinkles / Fine Lines',
    tracking_dimension_key: 'wrinkles_fine_lines',
    relevant_concerns: ['concern_wrinkles', 'concern_fine_lines', 'concern_loss_of_elasticity'],
    scale: {
      1: 'Very pronounced wrinkles or sagging',
      2: 'Noticeable wrinkles or deeper lines',
      3: 'Moderate lines or slight creases',
      4: 'Faint fine lines',
      5: 'Minimal fine lines',
      6: 'No visible lines',
    },
    tags: { negative: ['pronounced_lines', 'visible sagging'], neutral: [], positive: ['firm', 'bouncy'] },
    related_routine_goals: [
      'Antioxidant',
      'Exfoliates_outer_skin_layer',
      'Replenish_lipid_pool',
      'Stimulates_collagen',
    ],
  },
  {
    tracking_dimension: 'Stress/Hormonal Impact',
    tracking_dimension_key: 'stress_hormonal',
    relevant_concerns: ['concern_inflamed_acne', 'concern_mild_acne'],
    scale: {
      1: 'Severe hormonal/stress breakouts',
      2: 'Noticeable hormonal pattern breakouts',
      3: 'Moderate hormonal fluctuations visible',
      4: 'Slight hormonal impact on skin',
      5: 'Minimal hormonal effects',
      6: 'No visible hormonal impact',
    },
    tags: { negative: ['hormonal breakouts', 'stress acne', 'chin/jawline acne'], neutral: [], positive: [] },
    related_routine_goals: [
      'Antiinflammatory_acne',
      'Antimicrobial_acne',
      'Soothes_and_calms_skin',
      'Regulates_Sebum_production',
    ],
  },
  {
    tracking_dimension: 'Sensitivity',
    tracking_dimension_key: 'redness_sensitivity',
    relevant_concerns: [
      'concern_sensitive_skin',
      'concern_redness',
      'concern_sensitized',
      'concern_eczema',
      'concern_rosacea',
    ],
    scale: {
      1: 'Intense redness, burning or stinging',
      2: 'Significant redness and irritation',
      3: 'Moderate redness or mild stinging',
      4: 'Minor redness or slight discomfort',
      5: 'Very minimal sensitivity',
      6: 'No redness or irritation',
    },
    tags: {
      negative: ['irritated', 'flushed', 'reactive'],
      neutral: ['slight redness'],
      positive: ['soothed'],
    },
    related_routine_goals: ['Soothes_and_calms_skin', 'Replenish_lipid_pool', 'Antioxidant_not_vitamin_C'],
  },
  {
    tracking_dimension: 'Inflamed Acne Count',
    tracking_dimension_key: 'inflamed_acne_count',
    relevant_concerns: ['concern_inflamed_acne'],
    scale: {
      1: '7+ new breakouts',
      2: '5-6 new breakouts',
      3: '3-4 new breakouts',
      4: '1-2 new breakouts',
      5: 'Healing breakouts only',
      6: 'No new breakouts',
    },
    tags: {
      negative: ['new_breakouts', 'cystic_acne', 'painful_breakouts', 'inflammation'],
      neutral: [],
      positive: ['clear', 'soothed'],
    },
    related_routine_goals: [
      'Antiinflammatory_acne',
      'Antimicrobial_acne',
      'Exfoliates_outer_skin_layer',
      'Regulates_Sebum_production',
    ],
  },
];
