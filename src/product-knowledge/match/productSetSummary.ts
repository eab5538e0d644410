import { algorithmicGroupOf, exclusionCategories, isFaceCare } from './algorithmicGroups';
import type { CatalogueProduct } from '../catalogueProduct';
import { concernsThresholds, sensitive_skin_concerns } from './concernsThresholds';
import type { KnownIngredientsData } from '../ingredients/ingredientUsage';
import { isUnscored } from './isUnscored';
import { matchScore, type PersonalMatchScore } from './matchScore';
import { scoreValue } from './scoreValue';
import { categorizeGoals } from '../skin/skinGoals';
import { skin_dimensions_DB_unique, type SkinProfile } from '../skin/skinModel';

export type SetProduct = Partial<CatalogueProduct> & {
  personal_rating?: number | null;
  specialIngredientsData?: KnownIngredientsData | null;
};

/** Weeks until an effect shows, by ingredient and effect. */
export type ExpectedTimes = Record<string, Record<string, number>>;

/** What the products of a list or routine together do for a person. */
export interface ProductSetSummary {
  overall_matches: {
    id?: number;
    name?: string | null;
    brand?: string | null;
    overallScore: PersonalMatchScore | null;
    personal_rating?: number | null;
  }[];
  /** How many products serve each of the person's concerns. */
  matched_concerns?: Record<string, number>[];
  negative_for_sensitive: boolean;
  is_acne_prone: boolean;
  is_comedogenic: string[];
  lifestyle_tags: string[];
  all_ingredients: string[];
  active_ingredients: string[];
  /** The expected times of each product, only for effects that are among the person's goals. */
  expectation_time: ExpectedTimes[];
}

const distinct = (lists: (readonly string[] | null | undefined)[]) => [
  ...new Set(lists.flatMap((list) => list ?? [])),
];

interface JudgedProduct {
  group: string;
  scores: Readonly<Record<string, unknown>>;
  suitsSkinType: boolean;
}

function judge(product: SetProduct, skinType: string | null | undefined): JudgedProduct {
  const group = algorithmicGroupOf(product.sub_group);
  const scores = product as Readonly<Record<string, unknown>>;
  const least = concernsThresholds[group]?.skinType?.[skinType ?? '']?.[1] ?? 0.8;
  return { group, scores, suitsSkinType: (scoreValue(scores[skinType ?? '']) ?? 0) > least };
}

function serves({ group, scores, suitsSkinType }: JudgedProduct, concern: string): boolean {
  if (!suitsSkinType || !isFaceCare(group)) return false;
  if (exclusionCategories[group]?.exclusion_concerns.includes(concern)) return false;
  const high = concernsThresholds[group]?.skinConcerns[concern]?.[1] ?? 0;
  return (scoreValue(scores[concern]) ?? 0) > Math.max(high, 0.6);
}

const hurts = ({ group, scores }: JudgedProduct, concern: string) =>
  (scoreValue(scores[concern]) ?? Infinity) <
  (concernsThresholds[group]?.skinConcerns[concern]?.[0] ?? -Infinity);

function expectedFor(goals: readonly string[], times: ExpectedTimes | null | undefined): ExpectedTimes {
  const wanted = Object.entries(times ?? {}).map(([ingredient, effects]) => {
    const kept = goals.flatMap((goal) => (effects[goal] === undefined ? [] : [[goal, effects[goal]]]));
    return [ingredient, Object.fromEntries(kept) as Record<string, number>] as const;
  });
  return Object.fromEntries(wanted.filter(([, effects]) => Object.keys(effects).length > 0));
}

export function extractDataFromProducts(
  products: readonly SetProduct[],
  profile: SkinProfile,
): ProductSetSummary {
  const { must_have_goals_results, nice_to_have_goals_results } = categorizeGoals(profile);
  const goals = [...must_have_goals_results, ...nice_to_have_goals_results];
  const concerns = profile.skinConcerns ?? undefined;
  const judged = products
    .filter((product) => !isUnscored(product))
    .map((product) => judge(product, profile.skinType));
  const tagsOf = (product: SetProduct) =>
    Object.entries(product).flatMap(([field, value]) =>
      field.startsWith('tag_') && value === true ? [field] : [],
    );

  return {
    overall_matches: products.map((product) => ({
      id: product.id,
      name: product.name,
      brand: product.brand,
      overallScore: matchScore(product, profile),
      personal_rating: product.personal_rating,
    })),
    matched_concerns: concerns?.map((concern) => ({
      [concern]: judged.filter((product) => serves(product, concern)).length,
    })),
    negative_for_sensitive: !!concerns?.some(
      (concern) =>
        sensitive_skin_concerns.includes(concern) && judged.some((product) => hurts(product, concern)),
    ),
    is_acne_prone: skin_dimensions_DB_unique.dimension_acne_proneness.some((concern) =>
      concerns?.includes(concern),
    ),
    is_comedogenic: products.some((product) => product.tag_comedogenic === true) ? ['tag_comedogenic'] : [],
    lifestyle_tags: distinct(products.map(tagsOf)),
    all_ingredients: distinct(products.map((product) => product.ingredients_normalized)),
    active_ingredients: distinct(products.map((product) => product.ingredient_filter)),
    expectation_time: products.map((product) =>
      expectedFor(goals, product.specialIngredientsData?.expectationTime),
    ),
  };
}
