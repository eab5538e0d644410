import {
  compatibilityPair,
  ingredientComparison,
  type ComparedProduct,
  type CompatibilityEntry,
} from '@/product-knowledge/ingredients/ingredientCompatibility';
import type { SpecialIngredient } from '@/product-knowledge/ingredients/ingredientUsage';

type Products = readonly (ComparedProduct | null | undefined)[] | null | undefined;
type IngredientTable = readonly SpecialIngredient[] | null | undefined;

export interface CompatibilityTotals {
  totalPositive: number;
  totalNegative: number;
}

const known = (products: Products) => (products ?? []).filter((product) => product != null);

/** The interactions of each product with each other one. One entry for each id, in the order of the ids. */
function relate(
  products: readonly ComparedProduct[],
  table: readonly SpecialIngredient[],
): CompatibilityEntry[] {
  const compare = ingredientComparison(products, table);
  const entries: Record<number, CompatibilityEntry> = {};
  for (const product of products) {
    const interactions = products.map((other) =>
      compatibilityPair(product, other, other.id === product.id ? [] : compare(product, other)),
    );
    entries[product.id] = { ...product, interactions };
  }
  return Object.values(entries);
}

/** The interactions of products. `keepAll` includes pairs without any, because a table has a cell for them too. */
export function buildProductCompatibilityData(
  products: Products,
  table: IngredientTable,
  keepAll = true,
): CompatibilityEntry[] {
  if (!table) return [];
  const entries = relate(known(products), table);
  if (keepAll) return entries;
  return entries
    .map((entry) => ({
      ...entry,
      interactions: entry.interactions.filter(({ interactions }) => interactions.length > 0),
    }))
    .filter(({ interactions }) => interactions.length > 0);
}

/** Counts interactions. Each pair of products is listed under both of them, but counted once. */
export function getProductCompatibilityCountSimple(
  entries: readonly CompatibilityEntry[] | null | undefined,
): CompatibilityTotals {
  const totals = { totalPositive: 0, totalNegative: 0 };
  const met = new Set<string>();
  for (const { product_id, other_id, interaction_count } of (entries ?? []).flatMap(
    ({ interactions }) => interactions,
  )) {
    const pair = [product_id, other_id].sort().join('-');
    if (product_id === other_id || met.has(pair)) continue;
    met.add(pair);
    totals.totalPositive += interaction_count.positive;
    totals.totalNegative += interaction_count.negative;
  }
  return totals;
}

export const getProductCompatibilityCount = (
  products: Products,
  table: IngredientTable,
): CompatibilityTotals => getProductCompatibilityCountSimple(buildProductCompatibilityData(products, table));
