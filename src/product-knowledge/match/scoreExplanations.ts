import type { ExplanationMap, ExplanationTuple, PersonalScore } from '../catalogueProduct';
import type { Translate } from '../translate';

export interface ExplanationItem {
  /** The reason as a sentence. */
  score: string;
  ingredients: string[];
  positive: boolean;
}

export type TranslatedExplanations = Record<
  string,
  { positive: ExplanationItem[]; negative: ExplanationItem[] }
>;

/** The reasons for a product's scores, by dimension and score key, in the app's current language. */
export interface ScoreExplanations {
  base: TranslatedExplanations | null;
  skinConcerns: TranslatedExplanations | null;
  skinType: TranslatedExplanations | null;
  /** The product's ingredients that the user bans or looks for. */
  ingredientLists: { blacklisted_ingredients: string[]; whitelisted_ingredients: string[] };
  /** The ingredients behind each lifestyle tag, by the field that lists them. */
  lifestyleLists: Record<string, string[]>;
  /** The ingredients that serve each goal; set by callers that know the product's effects. */
  routineGoals?: Record<string, string[]>;
}

export interface SavedIngredients {
  blacklisted?: readonly string[] | null;
  whitelisted?: readonly string[] | null;
}

/** The names at the given positions; positions that the list doesn't have are left out. */
export const translateIngredientIndexes = (
  positions: readonly number[] | null | undefined,
  ingredients: readonly string[] | null | undefined,
): string[] => (positions ?? []).flatMap((position) => ingredients?.[position] ?? []);

export const checkIfSavedIngredientsOnTheList = (
  saved: readonly string[] | null | undefined,
  ingredients: readonly string[] | null | undefined,
): string[] => (ingredients ?? []).filter((name) => saved?.includes(name));

export function getScoreExplanation(
  [wording, names, reason]: readonly [wording: string, names: readonly string[], reason: string],
  t: Translate,
): string {
  // The texts of reasons begin with a blank, because the names of ingredients are put before them.
  const text = t(`scoreExplanations.${wording}.${reason}`, { defaultValue: '' });
  // A reason that has no text in the app is left out.
  if (text === '') return '';
  if (names.length > 1) return `${names.length} ${t('scoreExplanations.ingredients')}${text}`;
  // The text about water is a whole sentence, so the name isn't put before it.
  return names[0] === undefined || names[0] === 'Water' ? text : names[0] + text;
}

export function translateScores(
  explanations: ExplanationMap | null | undefined,
  ingredients: readonly string[] | null | undefined,
  t: Translate,
): TranslatedExplanations {
  const items = (tuples: readonly ExplanationTuple[] | null | undefined, positive: boolean) =>
    (tuples ?? []).flatMap(([wording, positions, reason]): ExplanationItem[] => {
      const names = translateIngredientIndexes(positions, ingredients);
      const score = getScoreExplanation([wording, names, reason], t);
      return score ? [{ score, ingredients: names, positive }] : [];
    });
  return Object.fromEntries(
    Object.entries(explanations ?? {}).map(([key, { positive, negative }]) => [
      key,
      { positive: items(positive, true), negative: items(negative, false) },
    ]),
  );
}

interface ExplainedFields {
  personal_score?: PersonalScore | null;
  ingredients_normalized?: string[] | null;
}

/** Memoises `t`: a product gives the same few reasons for most of its scores. */
function remember(t: Translate): Translate {
  const texts = new Map<string, string>();
  return (key, options) => {
    const text = texts.get(key) ?? t(key, options);
    texts.set(key, text);
    return text;
  };
}

/** Turns the server's reasons for a product's scores into sentences, as far as the fields are there. */
export function explainScores(
  product: ExplainedFields,
  saved: SavedIngredients,
  t: Translate,
): ScoreExplanations {
  const { personal_score, ingredients_normalized: ingredients } = product;
  const textOf = remember(t);
  const explain = (dimension: 'baseIngredients' | 'skinConcernsIngredients' | 'skinTypeIngredients') =>
    personal_score ? translateScores(personal_score[dimension], ingredients, textOf) : null;
  const tagLists = Object.entries(product).filter(([field]) => field.includes('tag_'));
  return {
    base: explain('baseIngredients'),
    skinConcerns: explain('skinConcernsIngredients'),
    skinType: explain('skinTypeIngredients'),
    ingredientLists: {
      blacklisted_ingredients: checkIfSavedIngredientsOnTheList(saved.blacklisted, ingredients),
      whitelisted_ingredients: checkIfSavedIngredientsOnTheList(saved.whitelisted, ingredients),
    },
    lifestyleLists: Object.fromEntries(
      tagLists.map(([field, positions]) => [
        field,
        translateIngredientIndexes(positions as number[] | null, ingredients),
      ]),
    ),
  };
}
