import type { ConcernKey, SkinProfile, SkinType } from './skinModel';

/** The skin goals with their pictures and times; their texts are keys under `routineGoals.`. */
const goalFacts = {
  Soothes_and_calms_skin: { emoji: '🌿', time: 1, template_ingredient: 'Ceramide' },
  Replenish_lipid_pool: { emoji: '💧', time: 1, template_ingredient: 'Hyaluronic Acid' },
  Regulates_Sebum_production: { emoji: '🛢️', time: 4, template_ingredient: 'Niacinamide' },
  Exfoliates_outer_skin_layer: { emoji: '🌞', time: 1, template_ingredient: 'Lactic Acid' },
  Antiinflammatory_acne: { emoji: '🔥', time: 12, template_ingredient: 'Salicylic Acid' },
  Pore_unclogging: { emoji: '🕳️', time: 2, template_ingredient: 'Salicylic Acid' },
  Antimicrobial_acne: { emoji: '🦠', time: 15, template_ingredient: 'Azelaic Acid' },
  Antioxidant: { emoji: '🛡️', icon: 'feather-shield', time: 1, template_ingredient: 'Ascorbic Acid' },
  Controls_melanin: { emoji: '✨', time: 12, template_ingredient: 'Retinol' },
  Stimulates_collagen: { emoji: '💪', time: 12, template_ingredient: 'Retinol' },
  Good_against_dark_circles: { emoji: '🌙', time: 1, template_ingredient: 'Caffeine' },
  Antioxidant_not_vitamin_C: { emoji: '🕊️', time: 4, template_ingredient: 'Tocopherol' },
} as const satisfies Record<
  string,
  { emoji: string; time: number; template_ingredient: string; icon?: string }
>;

/** A function that the user's products should provide; ingredients promise effects under the same keys. */
export type GoalKey = keyof typeof goalFacts;

export interface SkinGoal {
  goal: string;
  goal_explanation: string;
  /** The text about what the user will notice. */
  expectation: string;
  /** The text about how ingredients serve the goal, with the placeholder `ingredients`. */
  how: string;
  goal_short: string;
  emoji: string;
  icon?: string;
  /** Whole weeks until the effect is expected. */
  time: number;
  template_ingredient: string;
}

const goalTexts = (key: string) => ({
  goal: `routineGoals.${key}.goal`,
  goal_explanation: `routineGoals.${key}.goal_explanation`,
  expectation: `routineGoals.${key}.expectation`,
  how: `routineGoals.${key}.how`,
  goal_short: `routineGoals.${key}.goal_short`,
});

export const skinGoals = Object.fromEntries(
  Object.entries(goalFacts).map(([key, facts]) => [key, { ...goalTexts(key), ...facts }]),
) as Readonly<Record<GoalKey, SkinGoal>>;

/** Goals with their importance: 2 must have, 1 nice to have. */
type GoalWeights = Readonly<Partial<Record<GoalKey, 1 | 2>>>;

/** Which goals a skin type or concern asks for. The order inside an entry decides the order of a user's goals. */
export const must_have_concerns_to_functions: Readonly<Partial<Record<SkinType | ConcernKey, GoalWeights>>> =
  {
    dry: { Soothes_and_calms_skin: 1, Replenish_lipid_pool: 2 },
    oily: { Regulates_Sebum_production: 2, Exfoliates_outer_skin_layer: 1 },
    combination: { Regulates_Sebum_production: 1 },
    normal: {},
    concern_mild_acne: { Antiinflammatory_acne: 1, Pore_unclogging: 2, Regulates_Sebum_production: 2 },
    concern_inflamed_acne: {
      Antiinflammatory_acne: 2,
      Antimicrobial_acne: 2,
      Exfoliates_outer_skin_layer: 1,
      Regulates_Sebum_production: 1,
    },
    concern_acne_scars: {
      Antioxidant: 1,
      Controls_melanin: 2,
      Exfoliates_outer_skin_layer: 2,
      Stimulates_collagen: 2,
    },
    concern_blackheads: { Exfoliates_outer_skin_layer: 1, Pore_unclogging: 2, Regulates_Sebum_production: 1 },
    concern_whiteheads: { Exfoliates_outer_skin_layer: 2, Regulates_Sebum_production: 1 },
    concern_wrinkles: {
      Antioxidant: 1,
      Exfoliates_outer_skin_layer: 1,
      Replenish_lipid_pool: 1,
      Stimulates_collagen: 2,
    },
    concern_fine_lines: {
      Antioxidant: 1,
      Exfoliates_outer_skin_layer: 1,
      Stimulates_collagen: 2,
      Replenish_lipid_pool: 1,
    },
    concern_loss_of_elasticity: { Stimulates_collagen: 2 },
    concern_pores: { Pore_unclogging: 2, Regulates_Sebum_production: 1 },
    concern_dullness: { Controls_melanin: 1, Exfoliates_outer_skin_layer: 2 },
    concern_hyperpigmentation: {
      Soothes_and_calms_skin: 1,
      Antioxidant: 1,
      Controls_melanin: 2,
      Exfoliates_outer_skin_layer: 1,
    },
    concern_uneven_texture: { Exfoliates_outer_skin_layer: 2, Stimulates_collagen: 1 },
    concern_dark_circles: { Good_against_dark_circles: 2 },
    concern_puffiness: { Soothes_and_calms_skin: 1 },
    concern_sensitive_skin: {
      Replenish_lipid_pool: 2,
      Soothes_and_calms_skin: 2,
      Antioxidant_not_vitamin_C: 1,
    },
    concern_redness: { Antioxidant_not_vitamin_C: 1, Replenish_lipid_pool: 1, Soothes_and_calms_skin: 2 },
    concern_sensitized: { Soothes_and_calms_skin: 2 },
    concern_very_dry_skin: { Replenish_lipid_pool: 2, Soothes_and_calms_skin: 1 },
  };

export interface GoalLists {
  must_have_goals_results: GoalKey[];
  nice_to_have_goals_results: GoalKey[];
}

/** The goals that follow from a profile. One that follows twice keeps its first place and the greater importance. */
export function categorizeGoals(profile: SkinProfile): GoalLists {
  const mustHave = new Set<GoalKey>();
  const niceToHave = new Set<GoalKey>();
  const asking = new Map(Object.entries(must_have_concerns_to_functions));

  for (const key of [profile.skinType, ...(profile.skinConcerns ?? [])]) {
    for (const [goal, weight] of Object.entries(asking.get(key ?? '') ?? {}) as [GoalKey, 1 | 2][]) {
      if (weight === 2) {
        mustHave.add(goal);
        niceToHave.delete(goal);
      } else if (!mustHave.has(goal)) {
        niceToHave.add(goal);
      }
    }
  }
  return { must_have_goals_results: [...mustHave], nice_to_have_goals_results: [...niceToHave] };
}

/** How well a goal is served, by its stars in the routine evaluation. */
export const fulfillment = {
  0: { txt: 'not fulfilled', color: 'red', tKey: 'routineGoals.notFulfilled' },
  1: { txt: 'partially fulfilled', color: 'yellow', tKey: 'routineGoals.partiallyFulfilled' },
  2: { txt: 'fulfilled', color: 'lime', tKey: 'routineGoals.fulfilled' },
  3: { txt: 'super fulfilled', color: 'green', tKey: 'routineGoals.superFulfilled' },
} as const;
