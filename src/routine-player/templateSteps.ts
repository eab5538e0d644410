import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { ingredientEffects } from '@/product-knowledge/ingredients/ingredientEffects';
import {
  type SpecialIngredients,
  specialIngredientsDict,
} from '@/product-knowledge/ingredients/ingredientUsage';
import { scorePercent } from '@/product-knowledge/match/scorePercent';
import { scoreValue } from '@/product-knowledge/match/scoreValue';
import { withCare } from '@/product-search/searchCare';
import {
  type FilterCheckResult,
  validateProductByFilters,
} from '@/product-search/filters/validateProductByFilters';
import type { ProductSchedule } from '@/server-access/endpoints/routines';

import { getStepName, reconstructScheduleFromRoutineTemplate, type TemplateStep } from './routineTemplate';
import { type Candidate, pickFor, type TemplateProduct } from './routineTemplateStore';
import {
  suggestionSearches,
  type SearchingPerson,
  type SuggestionKind,
  type SuggestionSearch,
} from './suggestionSearches';
import { processProductForRoutineTemplate } from './templateMatch';

/** The user for whom a template is filled. */
export interface TemplatePerson extends SearchingPerson {
  /** Facts about ingredients; missing until they have loaded. */
  ingredients?: SpecialIngredients;
}

/** What a card tells of a product, and whether the product is what the step asks for. */
export type StepJudgement = ReturnType<typeof processProductForRoutineTemplate> & {
  /** How well the product suits the skin type, in per cent. */
  suitability: number;
  check: FilterCheckResult;
};

/** One step of a template, ready to be filled by a person. */
export interface PlannedStep extends TemplateStep {
  name: string;
  plannedSchedule: ProductSchedule;
  searches: Record<SuggestionKind, SuggestionSearch>;
  judge: (product: CatalogueProduct) => StepJudgement;
  filledWith: (product: Candidate) => TemplateProduct;
}

export function planStep(step: TemplateStep, person: TemplatePerson): PlannedStep {
  const { skinType, targetConcerns, ingredients, care } = person;
  const name = getStepName(step);
  const schedule = reconstructScheduleFromRoutineTemplate(step);
  const demands = { ...withCare(step.filter, care), targetConcerns, skinType: [skinType] };
  // A cache, since users who go back and forth between the steps see the same products again.
  const judged = new WeakMap<CatalogueProduct, StepJudgement>();
  function judge(product: CatalogueProduct): StepJudgement {
    const known = judged.get(product);
    if (known) return known;
    const scores = product as unknown as Readonly<Record<string, unknown>>;
    const judgement = {
      ...processProductForRoutineTemplate(product, targetConcerns, skinType, (names) =>
        ingredientEffects(specialIngredientsDict(names, ingredients)),
      ),
      suitability: scorePercent(scoreValue(scores[skinType]) ?? 0),
      check: validateProductByFilters(product, demands, { threshold: 0.7, targetThreshold: 0.6 }),
    };
    judged.set(product, judgement);
    return judgement;
  }
  return {
    ...step,
    name,
    plannedSchedule: schedule,
    searches: suggestionSearches(step.filter, person),
    judge,
    filledWith: (product) => pickFor(name, schedule, product, judge(product)),
  };
}
