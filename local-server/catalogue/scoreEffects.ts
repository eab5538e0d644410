import type { ConcernKey, SkinType } from '@/product-knowledge/skin/skinModel';

export type ScoreKey = SkinType | ConcernKey;

/** How much an ingredient near the top of the label changes each score: 0 not at all, 1 up to the limit. */
export type Weights = Partial<Record<ScoreKey, number>>;

export interface Effect {
  good?: Weights;
  bad?: Weights;
  /** The key of the reason why the effect is bad, if it isn't the trait's own name. */
  badReason?: string;
}

/**
 * The effects of ingredient traits and classes on skin types and concerns. Scores and explanations are both derived
 * from them, so they can't disagree. The keys have texts in the app.
 */
export const scoreEffects: Readonly<Record<string, Effect>> = {
  // Acids and enzymes
  BHA: {
    good: {
      concern_blackheads: 0.7,
      concern_whiteheads: 0.6,
      concern_pores: 0.6,
      concern_mild_acne: 0.5,
      concern_inflamed_acne: 0.35,
      concern_uneven_texture: 0.4,
      oily: 0.35,
      combination: 0.15,
    },
    bad: {
      dry: 0.4,
      concern_very_dry_skin: 0.45,
      concern_sensitive_skin: 0.4,
      concern_sensitized: 0.35,
      concern_eczema: 0.35,
      concern_rosacea: 0.3,
    },
    badReason: 'BHA_neg',
  },
  Plant_based_BHA: {
    good: { concern_blackheads: 0.3, concern_pores: 0.3, concern_mild_acne: 0.2, oily: 0.1 },
  },
  AHA: {
    good: {
      concern_dullness: 0.6,
      concern_uneven_texture: 0.6,
      concern_hyperpigmentation: 0.35,
      concern_fine_lines: 0.35,
      concern_acne_scars: 0.4,
      concern_whiteheads: 0.3,
      concern_pores: 0.3,
    },
    bad: {
      concern_sensitive_skin: 0.4,
      concern_sensitized: 0.4,
      concern_eczema: 0.35,
      concern_rosacea: 0.35,
      concern_redness: 0.25,
      dry: 0.1,
    },
    badReason: 'AHA_neg',
  },
  AHAs_highMW: {
    good: {
      concern_dullness: 0.45,
      concern_uneven_texture: 0.45,
      concern_hyperpigmentation: 0.35,
      concern_mild_acne: 0.25,
      concern_blackheads: 0.25,
      concern_acne_scars: 0.3,
    },
    bad: { concern_sensitive_skin: 0.2, concern_sensitized: 0.2, concern_rosacea: 0.15 },
    badReason: 'AHAs_highMW_neg',
  },
  PHA: {
    good: {
      concern_dullness: 0.45,
      concern_uneven_texture: 0.5,
      concern_fine_lines: 0.2,
      concern_pores: 0.2,
      concern_sensitive_skin: 0.3,
      concern_sensitized: 0.2,
      normal: 0.1,
    },
  },
  Enzymatic_exfoliant: { good: { concern_dullness: 0.4, concern_uneven_texture: 0.4 } },
  Exfoliates_outer_skin_layer: {
    good: {
      concern_dullness: 0.3,
      concern_uneven_texture: 0.35,
      concern_whiteheads: 0.2,
      concern_acne_scars: 0.15,
    },
    bad: { concern_sensitized: 0.2, concern_sensitive_skin: 0.15, concern_eczema: 0.15 },
    badReason: 'Exfoliates_outer_skin_layer_neg',
  },
  Can_accelerate_skin_turnover: {
    good: { concern_dullness: 0.2, concern_acne_scars: 0.2, concern_fine_lines: 0.15 },
  },

  // Vitamins and other well known actives
  Vitamin_A: {
    good: {
      concern_wrinkles: 0.65,
      concern_fine_lines: 0.65,
      concern_loss_of_elasticity: 0.55,
      concern_uneven_texture: 0.45,
      concern_acne_scars: 0.4,
      concern_pores: 0.35,
      concern_hyperpigmentation: 0.3,
      concern_mild_acne: 0.3,
      concern_blackheads: 0.3,
    },
    bad: {
      concern_sensitive_skin: 0.5,
      concern_sensitized: 0.5,
      concern_eczema: 0.45,
      concern_rosacea: 0.45,
      concern_redness: 0.3,
      dry: 0.15,
    },
    badReason: 'Vitamin_A_neg',
  },
  Vitamin_A_Derivative: {
    good: {
      concern_wrinkles: 0.5,
      concern_fine_lines: 0.5,
      concern_loss_of_elasticity: 0.4,
      concern_uneven_texture: 0.3,
      concern_pores: 0.2,
    },
    bad: {
      concern_sensitive_skin: 0.5,
      concern_sensitized: 0.5,
      concern_rosacea: 0.2,
      concern_eczema: 0.2,
      dry: 0.2,
    },
    badReason: 'Vitamin_A_Derivative_neg',
  },
  Vitamin_A_Ester: {
    good: { concern_wrinkles: 0.3, concern_fine_lines: 0.35, concern_loss_of_elasticity: 0.25 },
    bad: { concern_sensitized: 0.3, concern_sensitive_skin: 0.25, concern_eczema: 0.3, concern_rosacea: 0.2 },
    badReason: 'Vitamin_A_Ester_neg',
  },
  Vitamin_B3: {
    good: {
      concern_pores: 0.35,
      concern_mild_acne: 0.3,
      concern_redness: 0.2,
      concern_sensitized: 0.1,
      oily: 0.2,
      combination: 0.15,
    },
  },
  Niacinamide: {
    good: { concern_hyperpigmentation: 0.4, concern_dullness: 0.35, concern_dark_circles: 0.25 },
  },
  Vitamin_C: {
    good: {
      concern_dullness: 0.6,
      concern_hyperpigmentation: 0.5,
      concern_fine_lines: 0.35,
      concern_loss_of_elasticity: 0.35,
      concern_acne_scars: 0.3,
      concern_wrinkles: 0.25,
    },
    // Pure vitamin C only works in an acidic formula, which can sting.
    bad: {
      concern_eczema: 0.7,
      concern_sensitive_skin: 0.6,
      concern_sensitized: 0.65,
      concern_rosacea: 0.9,
      concern_redness: 0.2,
    },
    badReason: 'Vitamin_C_neg',
  },
  Vitamin_C_Derivative: {
    good: {
      concern_dullness: 0.45,
      concern_hyperpigmentation: 0.4,
      concern_fine_lines: 0.2,
      concern_acne_scars: 0.2,
    },
  },
  Vitamin_E: { good: { concern_fine_lines: 0.1, concern_very_dry_skin: 0.1, dry: 0.08 } },
  Vitamin_E_Derivative: { good: { concern_fine_lines: 0.08, concern_very_dry_skin: 0.08, dry: 0.06 } },
  Vitamin_B5: {
    good: {
      concern_sensitized: 0.2,
      concern_sensitive_skin: 0.15,
      concern_very_dry_skin: 0.2,
      // Vitamin B5 helps wounds to heal, which leaves fewer scars.
      concern_acne_scars: 0.15,
      dry: 0.12,
    },
  },
  Antioxidant: {
    good: { normal: 0.06, concern_fine_lines: 0.1, concern_dullness: 0.1, concern_wrinkles: 0.08 },
  },
  Plant_high_in_Polyphenols: { good: { concern_fine_lines: 0.08, concern_dullness: 0.08 } },
  Peptide: { good: { concern_wrinkles: 0.35, concern_fine_lines: 0.3, concern_loss_of_elasticity: 0.45 } },
  Stimulates_collagen: {
    good: {
      concern_wrinkles: 0.35,
      concern_loss_of_elasticity: 0.45,
      concern_fine_lines: 0.25,
      concern_acne_scars: 0.15,
    },
  },
  Reduces_signs_of_aging: {
    good: { concern_wrinkles: 0.2, concern_fine_lines: 0.2, concern_loss_of_elasticity: 0.15 },
  },
  Good_against_wrinkles: { good: { concern_wrinkles: 0.35, concern_fine_lines: 0.25 } },
  Good_for_mature_skin: { good: { concern_wrinkles: 0.1, concern_loss_of_elasticity: 0.1 } },
  Controls_melanin: {
    good: { concern_hyperpigmentation: 0.45, concern_acne_scars: 0.3, concern_dullness: 0.15 },
  },
  Brightens_skin: {
    good: { concern_dullness: 0.35, concern_hyperpigmentation: 0.2, concern_acne_scars: 0.15 },
  },
  Resorcinol: {
    good: { concern_hyperpigmentation: 0.3, concern_wrinkles: 0.1 },
    bad: { concern_sensitized: 0.15 },
  },
  Good_against_dark_circles: { good: { concern_dark_circles: 0.6, concern_puffiness: 0.15 } },
  Good_against_dark_circles_and_puffiness: { good: { concern_dark_circles: 0.45, concern_puffiness: 0.6 } },

  // Acne, pores and shine
  Pore_unclogging: {
    good: { concern_blackheads: 0.5, concern_whiteheads: 0.4, concern_pores: 0.4, concern_mild_acne: 0.2 },
  },
  Good_for_minimizing_pores: { good: { concern_pores: 0.4, concern_blackheads: 0.1 } },
  Antiinflammatory_acne: { good: { concern_inflamed_acne: 0.45, concern_mild_acne: 0.3 } },
  Antimicrobial_acne: {
    good: { concern_inflamed_acne: 0.4, concern_mild_acne: 0.3, concern_whiteheads: 0.2 },
  },
  Proven_to_help_against_acne: {
    good: { concern_mild_acne: 0.35, concern_inflamed_acne: 0.3, concern_blackheads: 0.2 },
  },
  Often_used_against_acne: { good: { concern_mild_acne: 0.2, concern_inflamed_acne: 0.15 } },
  Good_for_acne_prone_skin: {
    good: { concern_mild_acne: 0.15, concern_whiteheads: 0.15, concern_blackheads: 0.15 },
  },
  Antimicrobal: { good: { concern_inflamed_acne: 0.1, concern_mild_acne: 0.1 } },
  Regulates_Sebum_production: {
    good: {
      oily: 0.35,
      combination: 0.25,
      concern_pores: 0.2,
      concern_blackheads: 0.2,
      concern_mild_acne: 0.15,
    },
  },
  Astringent: { good: { concern_pores: 0.2, oily: 0.15 }, bad: { dry: 0.12, concern_very_dry_skin: 0.1 } },
  Improves_oily_skin: { good: { oily: 0.25, combination: 0.15, concern_pores: 0.1 } },
  Clay: { good: { concern_pores: 0.35, concern_blackheads: 0.35, oily: 0.3, concern_whiteheads: 0.15 } },
  Can_worsen_acne: {
    bad: {
      normal: 0.06,
      combination: 0.1,
      concern_mild_acne: 0.35,
      concern_inflamed_acne: 0.3,
      concern_blackheads: 0.35,
      concern_whiteheads: 0.35,
      oily: 0.15,
    },
  },
  'c_Comedogenic_>2': {
    bad: { concern_blackheads: 0.2, concern_whiteheads: 0.2, concern_mild_acne: 0.15, oily: 0.05 },
  },
  'c_Comedogenic_>4': {
    bad: {
      concern_blackheads: 0.4,
      concern_whiteheads: 0.4,
      concern_mild_acne: 0.35,
      concern_inflamed_acne: 0.25,
      oily: 0.15,
    },
  },
  May_worsen_fungal_acne: { bad: { concern_mild_acne: 0.05 } },

  // Sun protection, since light causes most of what is called ageing
  UV_Filter: {
    good: {
      concern_hyperpigmentation: 0.6,
      concern_wrinkles: 0.4,
      concern_fine_lines: 0.4,
      concern_loss_of_elasticity: 0.35,
      concern_acne_scars: 0.3,
      concern_redness: 0.1,
    },
  },

  // Moisture and the barrier
  Humectant: { good: { dry: 0.1, normal: 0.06, combination: 0.06, oily: 0.05, concern_very_dry_skin: 0.1 } },
  Moisturizing: { good: { dry: 0.1, normal: 0.06, concern_very_dry_skin: 0.12 } },
  Hyaluronic_Acid: {
    good: {
      concern_very_dry_skin: 0.25,
      concern_fine_lines: 0.2,
      // Dehydrated skin is rough.
      concern_uneven_texture: 0.15,
      dry: 0.2,
      normal: 0.1,
      combination: 0.1,
    },
  },
  Ceramide: {
    good: {
      concern_very_dry_skin: 0.35,
      concern_eczema: 0.3,
      concern_sensitized: 0.3,
      concern_sensitive_skin: 0.25,
      // In rosacea the skin's barrier is weak, which causes half of the burning.
      concern_rosacea: 0.2,
      dry: 0.25,
      normal: 0.1,
    },
  },
  Replenish_lipid_pool: {
    good: {
      normal: 0.07,
      concern_very_dry_skin: 0.2,
      concern_sensitized: 0.12,
      concern_eczema: 0.1,
      dry: 0.15,
    },
  },
  Plant_Oil_high_in_EFA: {
    good: { dry: 0.12, concern_very_dry_skin: 0.12, concern_eczema: 0.06 },
    bad: { oily: 0.05 },
  },
  Improves_dry_skin: { good: { dry: 0.15, concern_very_dry_skin: 0.15 } },
  Occlusive: {
    good: { dry: 0.15, concern_very_dry_skin: 0.25, concern_eczema: 0.08 },
    bad: { oily: 0.3, combination: 0.12, concern_blackheads: 0.08 },
    badReason: 'Occlusive_neg',
  },
  Mineral_oil_based_occlusive_good_for_very_dry_skin: { good: { concern_very_dry_skin: 0.25 } },
  Protects_against_extreme_cold_and_dryness: { good: { concern_very_dry_skin: 0.1, dry: 0.05 } },
  Smoothens_skin: { good: { concern_uneven_texture: 0.1, normal: 0.04 } },
  Can_worsen_dry_skin: { bad: { normal: 0.1, dry: 0.25, concern_very_dry_skin: 0.35, concern_eczema: 0.15 } },
  Can_worsen_oily_skin: { bad: { oily: 0.25 } },
  Cleansing: { good: { oily: 0.06 } },
  Surfactant_irritation_2: {
    bad: { concern_sensitive_skin: 0.2, concern_sensitized: 0.2, concern_rosacea: 0.4 },
  },
  Surfactant_irritation_3: {
    bad: { concern_sensitive_skin: 0.4, concern_sensitized: 0.4, concern_rosacea: 0.7 },
  },

  // Calm and reactive skin
  Soothes_and_calms_skin: {
    good: {
      normal: 0.05,
      concern_sensitive_skin: 0.3,
      concern_redness: 0.35,
      concern_sensitized: 0.25,
      concern_eczema: 0.15,
      concern_rosacea: 0.15,
      concern_puffiness: 0.15,
    },
  },
  Reduces_irritations_and_redness: {
    good: {
      concern_redness: 0.45,
      concern_rosacea: 0.25,
      concern_sensitive_skin: 0.15,
      concern_sensitized: 0.12,
    },
  },
  Antiinflammatory: {
    good: { concern_redness: 0.3, concern_inflamed_acne: 0.15, concern_puffiness: 0.2, concern_rosacea: 0.1 },
  },
  Good_for_sensitive_skin: {
    good: {
      normal: 0.05,
      concern_sensitive_skin: 0.25,
      concern_sensitized: 0.2,
      concern_rosacea: 0.2,
      concern_eczema: 0.08,
    },
  },
  Can_help_with_rosacea: { good: { concern_rosacea: 0.5, concern_redness: 0.3 } },
  Evidence_to_improve_eczema: { good: { concern_eczema: 0.3 } },
  Can_relieve_itchy_skin: { good: { concern_eczema: 0.15, concern_sensitive_skin: 0.05 } },
  Plant_that_relieves_itchy_skin: { good: { concern_eczema: 0.15 } },
  Probiotic: { good: { concern_sensitized: 0.12, concern_dullness: 0.15, normal: 0.05 } },
  Prebiotic: { good: { concern_sensitized: 0.12, concern_sensitive_skin: 0.1 } },
  // Fragrance is the first thing to avoid with sensitive skin, even in small amounts.
  c_Allergen_1: { bad: { concern_sensitive_skin: 0.2, concern_sensitized: 0.2, concern_redness: 0.12 } },
  c_Allergen_2: {
    bad: { concern_sensitive_skin: 0.3, concern_sensitized: 0.3, concern_redness: 0.2, concern_eczema: 0.12 },
  },
  // Strong allergens are only scored here, since the trait "Strong_allergen" has the same ingredients and the same
  // text.
  c_Allergen_3: {
    bad: {
      normal: 0.08,
      concern_sensitive_skin: 0.3,
      concern_sensitized: 0.35,
      concern_redness: 0.25,
      concern_eczema: 0.2,
    },
  },
  May_worsen_eczema: { bad: { concern_eczema: 0.25 } },
  Avoid_with_eczema: { bad: { concern_eczema: 0.3 } },
  Can_worsen_rosacea: { bad: { concern_rosacea: 0.3, concern_redness: 0.15 } },
  Avoid_with_rosacea: { bad: { concern_rosacea: 0.35 } },

  // The formula as a whole
  ing_Water: { good: { oily: 0.08 }, bad: { dry: 0.08 }, badReason: 'ing_Water_neg' },
  consistency_heavy: {
    good: { dry: 0.2, concern_very_dry_skin: 0.2 },
    bad: { oily: 0.3, combination: 0.15, concern_blackheads: 0.1 },
    badReason: 'consistency_heavy_neg',
  },
  consistency_light: {
    good: { oily: 0.15, combination: 0.12 },
    bad: { concern_very_dry_skin: 0.1 },
    badReason: 'consistency_light_neg',
  },
  consistency_gel: {
    good: { oily: 0.2, combination: 0.12 },
    bad: { dry: 0.12, concern_very_dry_skin: 0.15 },
    badReason: 'consistency_gel_neg',
  },
  consistency_foam: {
    good: { oily: 0.15 },
    bad: { dry: 0.12, concern_sensitized: 0.1, concern_very_dry_skin: 0.1 },
    badReason: 'consistency_foam_neg',
  },
};
