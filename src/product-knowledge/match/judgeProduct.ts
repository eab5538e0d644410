import type { CatalogueProduct, ProductDetails } from '../catalogueProduct';
import { extractMatchedConcernsSingleProduct, type MatchLists } from './concernMatch';
import { type GoalSatisfaction, processRoutineGoalsProcessed } from '../skin/goalSatisfaction';
import type { ProcessedIngredients } from '../ingredients/ingredientEffects';
import { isScanned } from '../isScanned';
import { type LifestyleSatisfaction, processLifestyleSatisfaction } from '../skin/lifestyleSatisfaction';
import type { LabelReading } from '../ingredients/labelDoubt';
import { relevantLifestyleFilters } from '../skin/lifestyleTags';
import { matchScore, type PersonalMatchScore } from './matchScore';
import { pickFields } from '../pickFields';
import { fieldsForProductDetails, relevantFieldsForScoreExplanation } from '../productFields';
import {
  checkIfSavedIngredientsOnTheList,
  explainScores,
  type SavedIngredients,
  type ScoreExplanations,
} from './scoreExplanations';
import { scoringView } from './scoringView';
import { categorizeGoals } from '../skin/skinGoals';
import type { SkinProfile } from '../skin/skinModel';
import { type Qualities, summarizeQualities } from '../ingredients/summarizeQualities';
import type { Translate } from '../translate';
import { type ProductUsageGuide, generateProductUsageGuide } from '../ingredients/usageGuide';

/** A catalogue product, or a scan with its own analysis. */
export type ProductRecord = Partial<CatalogueProduct> &
  Omit<LabelReading, 'ingredients_normalized'> &
  Partial<Omit<ProductDetails, keyof CatalogueProduct>> & {
    is_scan?: boolean | null;
    isScan?: boolean | null;
  };

/** A product to judge, and what the product details screen wants to know again later. */
export interface ProductToProcess {
  product: ProductRecord | null | undefined;
  strapi_id?: number | string | null;
  product_id?: number | string | null;
  /** How the product was opened: "db", "ean", "getFull", "search" or "scan". */
  source?: string | null;
  photoUri?: string | null;
  scan_saved?: boolean;
  from_onboarding?: boolean;
}

export interface JudgingPerson extends SkinProfile, SavedIngredients {
  lifestyleChoices?: readonly string[] | null;
}

export interface ProcessedProduct extends Omit<ProductToProcess, 'product'> {
  product: ProductRecord;
  overallScore: PersonalMatchScore | null;
  /** Only set for scans; those of other products are loaded from the server later. */
  scoreExplanations?: ScoreExplanations;
  productDetails?: Partial<ProductDetails> & { qualities: Qualities };
  derived: {
    usageGuideData: ProductUsageGuide;
    overallScore: PersonalMatchScore | null;
    exclusionConcerns: readonly string[];
    skinConcernsMatchUser: MatchLists;
    skinConcernsMatchOverall: MatchLists;
    processedIngredients: ProcessedIngredients;
    lifestyleSatisfaction: LifestyleSatisfaction;
    routineGoals: GoalSatisfaction;
    savedIngredients: { blacklistedIngredients?: string[]; whitelistedIngredients?: string[] };
  };
}

function scanDetails(
  product: ProductRecord,
  person: JudgingPerson,
  { goalToIngredients }: ProcessedIngredients,
  t: Translate,
): Pick<ProcessedProduct, 'scoreExplanations' | 'productDetails'> {
  const lifestyleLists = (person.lifestyleChoices ?? []).map((choice) => `${choice}_ingredients`);
  const explained = pickFields(product, [...lifestyleLists, ...relevantFieldsForScoreExplanation]);
  return {
    scoreExplanations: { ...explainScores(explained, person, t), routineGoals: goalToIngredients },
    productDetails: {
      ...(pickFields(product, fieldsForProductDetails) as Partial<ProductDetails>),
      qualities: summarizeQualities(product.ingredient_qualities),
    },
  };
}

/** Everything that the product details tell a person about a product; null without a product. */
export function judgeProduct(
  call: ProductToProcess,
  person: JudgingPerson,
  effectsOf: (ingredients: readonly string[] | null | undefined) => ProcessedIngredients,
  t: Translate,
): ProcessedProduct | null {
  const { product } = call;
  if (!product || Object.keys(product).length === 0) return null;

  const scores = scoringView(product);
  const overallScore = matchScore(scores, person, t);
  const ingredients = product.ingredients_normalized;
  const processedIngredients = effectsOf(ingredients);
  const goals = categorizeGoals(person);
  const routineGoals = processRoutineGoalsProcessed(
    processedIngredients.ingredientsGoals,
    goals.must_have_goals_results,
    goals.nice_to_have_goals_results,
  );
  const match = extractMatchedConcernsSingleProduct({
    product: scores,
    userSkinConcerns: person.skinConcerns,
  });
  const isScan = isScanned(product) || call.source === 'scan';

  return {
    ...call,
    product,
    ...(isScan && scanDetails(product, person, processedIngredients, t)),
    overallScore,
    derived: {
      usageGuideData: generateProductUsageGuide(
        processedIngredients,
        {
          sub_group: product.sub_group,
          must_have_goals_satisfaction: routineGoals.must_have_goals_satisfaction,
        },
        t,
      ),
      overallScore,
      exclusionConcerns: match.exclusion_concerns,
      skinConcernsMatchUser: match.userMatch,
      skinConcernsMatchOverall: match.overall,
      processedIngredients,
      lifestyleSatisfaction: processLifestyleSatisfaction(
        pickFields(product, relevantLifestyleFilters),
        person.lifestyleChoices,
      ),
      routineGoals,
      savedIngredients: ingredients
        ? {
            blacklistedIngredients: checkIfSavedIngredientsOnTheList(person.blacklisted, ingredients),
            whitelistedIngredients: checkIfSavedIngredientsOnTheList(person.whitelisted, ingredients),
          }
        : {},
    },
  };
}
