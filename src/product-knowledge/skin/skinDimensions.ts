import { type ConcernDimension, skin_dimensions_DB_unique, skin_dimensions_values } from './skinModel';

export interface ConcernSegments {
  has_acne: boolean;
  has_sensitivity: boolean;
  has_texture_concerns: boolean;
  has_tone_concerns: boolean;
  has_aging_concerns: boolean;
}

const touches = (concerns: readonly string[], dimension: ConcernDimension) =>
  skin_dimensions_DB_unique[dimension].some((concern) => concerns.includes(concern));

/** A flag for each skin dimension that some of the concerns belong to; no flags without a list of concerns. */
export function calculateConcernSegments(concerns?: readonly string[] | null): Partial<ConcernSegments> {
  if (!concerns) return {};
  return {
    has_acne: touches(concerns, 'dimension_acne_proneness'),
    has_sensitivity: touches(concerns, 'dimension_sensitivity'),
    has_texture_concerns: touches(concerns, 'dimension_texture'),
    has_tone_concerns: touches(concerns, 'dimension_tone'),
    has_aging_concerns: touches(concerns, 'dimension_elasticity'),
  };
}

export type DimensionValues = {
  [D in ConcernDimension]: (typeof skin_dimensions_values)[D][number];
};

/** The value of each dimension that follows from a person's concerns; the skin type is never derived. */
export function recalculateDimensionOnConcernChange(
  new_concerns: readonly string[],
): Partial<DimensionValues> {
  if (!Array.isArray(new_concerns)) {
    console.error('Expected new_concerns to be an array');
    return {};
  }
  const has = (...concerns: string[]) => concerns.some((concern) => new_concerns.includes(concern));
  const {
    dimension_sensitivity: sensitivity,
    dimension_elasticity: elasticity,
    dimension_acne_proneness: acne,
    dimension_tone: tone,
    dimension_texture: texture,
  } = skin_dimensions_values;

  const irritated = has('concern_sensitized');
  const sensitive = has('concern_sensitive_skin', 'concern_very_dry_skin');
  const scarsAlone = has('concern_acne_scars') && !has('concern_hyperpigmentation');

  return {
    dimension_sensitivity:
      irritated && sensitive
        ? sensitivity[0]
        : irritated || sensitive || has('concern_rosacea', 'concern_eczema')
          ? sensitivity[1]
          : sensitivity[2],
    dimension_elasticity: has('concern_wrinkles', 'concern_loss_of_elasticity')
      ? elasticity[0]
      : has('concern_fine_lines')
        ? elasticity[1]
        : elasticity[2],
    dimension_acne_proneness: has('concern_inflamed_acne')
      ? acne[0]
      : has('concern_mild_acne', 'concern_whiteheads', 'concern_blackheads')
        ? acne[1]
        : acne[2],
    dimension_tone: has('concern_hyperpigmentation', 'concern_acne_scars') ? tone[0] : tone[1],
    dimension_texture:
      has('concern_uneven_texture') || scarsAlone
        ? texture[0]
        : has('concern_pores')
          ? texture[1]
          : texture[2],
  };
}
