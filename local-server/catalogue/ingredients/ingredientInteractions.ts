import { strongClasses } from '@/product-knowledge/ingredients/strongClasses';

import { type Ingredient, ingredientTable } from './ingredientTable';

export interface IngredientInteraction {
  ingredient_1: string;
  ingredient_2: string;
  interaction: 'positive' | 'negative';
}

const listedPairs = (
  interaction: IngredientInteraction['interaction'],
  text: string,
): IngredientInteraction[] =>
  text.split(', ').map((pair) => {
    const [ingredient_1 = '', ingredient_2 = ''] = pair.split(' + ');
    return { ingredient_1, ingredient_2, interaction };
  });

const { retinoids, acids, peroxide } = strongClasses;

/** Classes whose ingredients are too strong together on one evening, even the same ingredient from two products. */
const clashingClasses = [
  [retinoids, retinoids],
  [retinoids, acids],
  [retinoids, peroxide],
  [acids, acids],
  [['BHA'], peroxide],
] as const;

function clashesByClass(): IngredientInteraction[] {
  const membersOf = (classes: readonly string[]) =>
    [...ingredientTable.values()].filter((ingredient: Ingredient) =>
      ingredient.classes.some((key) => classes.includes(key)),
    );
  return clashingClasses.flatMap(([classes, others]) => {
    const [members, partners] = [membersOf(classes), membersOf(others)];
    return members.flatMap(({ name: ingredient_1 }, place) =>
      partners
        // If a class clashes with itself, each pair is only listed once.
        .slice(classes === others ? place : 0)
        .map(({ name: ingredient_2 }) => ({ ingredient_1, ingredient_2, interaction: 'negative' as const })),
    );
  });
}

/** Interactions of ingredients that are used on the same evening, bad and good. */
export const ingredientInteractions: readonly IngredientInteraction[] = [
  ...clashesByClass(),
  ...listedPairs(
    'negative',
    'Ascorbic Acid + Dibenzoyl Peroxide, Ascorbic Acid + Copper Tripeptide-1, Ascorbic Acid + Glycolic Acid',
  ),
  ...listedPairs(
    'positive',
    'Ascorbic Acid + Ferulic Acid, Ascorbic Acid + Tocopherol, Niacinamide + Sodium Hyaluronate, Niacinamide + Retinol, Niacinamide + Salicylic Acid, Ceramide Np + Cholesterol, Retinol + Ceramide Np, Alpha-arbutin + Niacinamide, Azelaic Acid + Niacinamide, Panthenol + Centella Asiatica, Bakuchiol + Sodium Hyaluronate, Tranexamic Acid + Niacinamide',
  ),
];

/** An interaction that only one of the two ingredients lists, to test that the app finds it from both. */
export const oneSidedInteraction: IngredientInteraction = {
  ingredient_1: 'Kojic Acid',
  ingredient_2: 'Glycolic Acid',
  interaction: 'negative',
};

const pairOf = (one: string, other: string) => (one < other ? `${one} + ${other}` : `${other} + ${one}`);

/** The first that is listed for a pair counts. */
const interactionsByPair = new Map(
  [...ingredientInteractions, oneSidedInteraction]
    .toReversed()
    .map((known) => [pairOf(known.ingredient_1, known.ingredient_2), known]),
);

/** The interaction of two ingredients, in either order. */
export const interactionOf = (one: string, other: string): IngredientInteraction | undefined =>
  interactionsByPair.get(pairOf(one, other));
