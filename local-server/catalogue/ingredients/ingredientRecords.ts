import { type GoalKey, skinGoals } from '@/product-knowledge/skin/skinGoals';
import en from '@/ui-texts/en.json';

import { inLanguages } from '../languages';
import type { IngredientFacts, UvFilterFacts, UvProtection } from './ingredientFacts';
import { ingredientInteractions, oneSidedInteraction } from './ingredientInteractions';
import { type Ingredient, ingredientTable, listed } from './ingredientTable';
import { textIn } from './ingredientTexts';
import { ingredientUse } from './ingredientUse';

export function createIngredientRecords() {
  const ingredients = [...ingredientTable.values()];
  return {
    ingredients: ingredients.map(ingredientRecord),
    'ingredient-data-evaluations': specialIngredients,
    'routine-evaluator-datas': evaluatorRecords(ingredients.filter(isSpecial)),
    'uv-filters-infos': ingredients.flatMap(uvFilterRecord),
  };
}

/** Property keys that the ingredient sheet has a text for. */
const tellableTraits: ReadonlySet<string> = new Set(Object.keys(en.tooltipShort));

function ingredientRecord({ id, name, synonyms, facts, classes, traits, quality }: Ingredient) {
  const ingredientClass = classes
    .map((key) => key.replaceAll(' ', '_'))
    .find((key) => tellableTraits.has(key));
  return {
    id,
    name,
    synonym: synonyms.join(', ') || null,
    ingredient_class: ingredientClass ?? null,
    function: facts.functions,
    ...inLanguages({}, (at) => ({
      description: `${name} ${textIn(at, facts.about)}`,
      opinion: textIn(at, facts.opinion) ?? null,
      restrictions: textIn(at, facts.restrictions) ?? null,
      uv_info: facts.uvFilter ? uvInformation(name, facts, facts.uvFilter, at) : null,
    })),
    environmental_warning: facts.environment?.length ? `${facts.environment.join('. ')}. ` : null,
    nquality: quality,
    quality,
    nquality_reason: null,
    customization: customizationOf(facts),
    special_function: [...new Set([...(ingredientClass ? [ingredientClass] : []), ...traits])].filter((key) =>
      tellableTraits.has(key),
    ),
    vegan: facts.animal ? { Description: `${veganNotes[facts.animal]}. ` } : null,
    halal: facts.animal && facts.animal !== 2 ? { Description: `${halalNotes[facts.animal]}. ` } : null,
  };
}

const veganNotes: Readonly<Record<number, string>> = {
  1: 'Ingredient may be from an animal source if not stated differently',
  2: 'Ingredient is not suitable for a vegan lifestyle',
  3: 'Ingredient is not suitable for a vegan lifestyle. Ingredient is not suitable for a vegetarian lifestyle',
};

const halalNotes: Readonly<Record<number, string>> = {
  1: 'This ingredient may be Halal but it depends on the source and method of production',
  3: 'We have no specific information if this ingredient is Halal, however it may be from an animal source',
};

function customizationOf({ kinds, pregnant, allergen, comedogenic, animal }: IngredientFacts) {
  return {
    ...(listed(kinds, ' ').includes('eu_banned') && { 'EU Banned': 3 }),
    ...(pregnant && { Pregnant: pregnant }),
    ...(allergen && { Allergen: allergen }),
    ...(comedogenic && { Comedogenic: comedogenic }),
    ...(animal && { Vegan: animal, Halal: animal }),
  };
}

const protects = (protection: UvProtection) => protection !== 'low';

function uvInformation(name: string, facts: IngredientFacts, filter: UvFilterFacts, at: number) {
  return {
    name,
    synonym: facts.synonyms ?? null,
    physical_or_chemical: filter.type,
    uva: protects(filter.uva),
    uvb: protects(filter.uvb),
    endocrine_disrupting: filter.endocrineDisrupting ?? false,
    pregnant: (facts.pregnant ?? 0) >= 2,
    environmental: filter.environmental ?? false,
    health: (filter.endocrineDisrupting ?? false) || (facts.allergen ?? 0) >= 3,
    allergen: facts.allergen ?? 0,
    comment: textIn(at, filter.comment),
    pros: filter.pros,
    cons: filter.cons,
  };
}

const uvFilterRecord = ({ id, name, facts }: Ingredient) =>
  facts.uvFilter ? [{ id, ...inLanguages({}, (at) => uvInformation(name, facts, facts.uvFilter!, at)) }] : [];

const isGoal = (trait: string): trait is GoalKey => Object.hasOwn(skinGoals, trait);

/** The skin goals that an ingredient supports, as the app counts them. */
function goalsOf({ traits, classes, quality }: Ingredient): GoalKey[] {
  if (quality < 1) return [];
  const goals = traits.filter(isGoal);
  const isVitaminC = classes.some((key) => key.startsWith('Vitamin_C'));
  return goals.includes('Antioxidant') && !isVitaminC ? [...goals, 'Antioxidant_not_vitamin_C'] : goals;
}

const adviceFor = ({ classes }: Ingredient) => classes.map((key) => ingredientUse[key]).find(Boolean);

/** Whether an ingredient has advice on its use: it supports a goal, or has to be used with care. */
function isSpecial(ingredient: Ingredient): boolean {
  const use = adviceFor(ingredient);
  return use !== undefined && (use.am_number >= 2 || goalsOf(ingredient).length > 0);
}

function specialRecord(ingredient: Ingredient) {
  const { id, name } = ingredient;
  const partners = ingredientInteractions.filter(
    (pair) => pair.ingredient_1 === name || pair.ingredient_2 === name,
  );
  return {
    id,
    ingredient: name,
    ...adviceFor(ingredient)!,
    expectation_time: Object.fromEntries(goalsOf(ingredient).map((goal) => [goal, skinGoals[goal].time])),
    interactions: name === oneSidedInteraction.ingredient_1 ? [...partners, oneSidedInteraction] : partners,
  };
}

/** The records of all special ingredients, which tell the app how to use products with them. */
export const specialIngredients = [...ingredientTable.values()].filter(isSpecial).map(specialRecord);

/** How much an ingredient does in each step: serums hold most of it, and cleansers are soon washed off. */
const stepStrength = { serum: 1, moisturizer: 0.85, cleanser: 0.4 };

/** The ingredient to recommend if a routine does little for a goal. */
const betterChoice: Readonly<Record<GoalKey, string>> = {
  Controls_melanin: 'Vitamin_C',
  Stimulates_collagen: 'Vitamin_A',
  Exfoliates_outer_skin_layer: 'Glycolic Acid',
  Regulates_Sebum_production: 'BHA',
  Pore_unclogging: 'BHA',
  Good_against_dark_circles: 'Caffeine',
  Replenish_lipid_pool: 'Niacinamide',
  Antiinflammatory_acne: 'BHA',
  Antimicrobial_acne: 'Azelaic Acid',
  Soothes_and_calms_skin: 'Replenish_lipid_pool',
  Antioxidant: 'Vitamin_C',
  Antioxidant_not_vitamin_C: 'Vitamin_E',
};

const causes: ReadonlySet<string> = new Set(Object.keys(en.cause_to_explanation));

function evaluatorRecords(special: readonly Ingredient[]) {
  const rows = special.flatMap((ingredient) =>
    goalsOf(ingredient).flatMap((goal) =>
      Object.entries(stepStrength).flatMap(([step, strength]) => {
        const points = Math.round([0, 1.1, 1.8, 2.5][ingredient.quality]! * strength * 10) / 10;
        const cause = [ingredient.name, ...ingredient.classes, goal].find((key) => causes.has(key)) ?? '';
        const common = { ingredient: ingredient.name, step, function: goal, cause };
        return [
          {
            ...common,
            key: 'main_active_level',
            detail_points: points,
            gets_bonus: true,
            bonus_group: 1,
            advice: [points < 2 ? betterChoice[goal] : null, 'serum'],
          },
          {
            ...common,
            key: 'bonus_1',
            detail_points: Math.round(points * 3) / 10,
            gets_bonus: false,
            bonus_group: 0,
            advice: null,
          },
        ];
      }),
    ),
  );
  return rows.map((row, at) => ({ id: at + 1, index: at, ...row }));
}
