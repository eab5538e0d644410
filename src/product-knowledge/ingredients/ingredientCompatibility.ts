import type { CatalogueProduct } from '../catalogueProduct';
import {
  findSpecialIngredients,
  type IngredientInteraction,
  type SpecialIngredient,
} from './ingredientUsage';

export type ComparedProduct = Partial<CatalogueProduct> & { id: number };

/** The interactions between the ingredients of two products, seen from the first. */
export interface CompatibilityPair {
  product_id: number;
  other_id: number;
  other: ComparedProduct;
  interactions: IngredientInteraction[];
  interaction_count: { positive: number; negative: number };
}

/** A product with its interactions with other products. */
export type CompatibilityEntry = ComparedProduct & { interactions: CompatibilityPair[] };

/** An interaction of one of the product's ingredients, and the ingredient that another product must have for it. */
interface Reach {
  interaction: IngredientInteraction;
  partner: string;
  pair: string;
}

function reachOf(product: ComparedProduct, table: readonly SpecialIngredient[]): Reach[] {
  return findSpecialIngredients(product.ingredients_normalized, table).flatMap(
    ({ ingredient, interactions }) =>
      (interactions ?? []).flatMap((interaction) => {
        const { ingredient_1: one, ingredient_2: other } = interaction;
        const pair = [one, other].sort().join('-');
        // An ingredient can interact with itself: two products with it are too much.
        return (one === other ? [one] : [one, other].filter((partner) => partner !== ingredient)).map(
          (partner) => ({ interaction, partner, pair }),
        );
      }),
  );
}

/**
 * Prepares each product once; then any two can be compared. Each pair of ingredients counts once, whichever of the
 * two the table lists it under, and as a warning wherever the table has one.
 */
export function ingredientComparison<Product extends ComparedProduct>(
  products: readonly Product[],
  table: readonly SpecialIngredient[],
): (product: Product, other: Product) => IngredientInteraction[] {
  const reaches = new Map(products.map((product) => [product, reachOf(product, table)]));
  const ingredients = new Map(products.map((product) => [product, new Set(product.ingredients_normalized)]));
  return (product, other) => {
    const found = new Map<string, IngredientInteraction>();
    const add = (from: Product, to: Product) => {
      for (const { interaction, partner, pair } of reaches.get(from) ?? []) {
        if (!ingredients.get(to)?.has(partner)) continue;
        if (!found.has(pair) || interaction.interaction === 'negative') found.set(pair, interaction);
      }
    };
    add(product, other);
    add(other, product);
    return [...found.values()];
  };
}

export function compatibilityPair(
  product: ComparedProduct,
  other: ComparedProduct,
  interactions: IngredientInteraction[],
): CompatibilityPair {
  const count = (kind: string) => interactions.filter(({ interaction }) => interaction === kind).length;
  return {
    product_id: product.id,
    other_id: other.id,
    other,
    interactions,
    interaction_count: { positive: count('positive'), negative: count('negative') },
  };
}
