import { createStore, type StoreApi } from 'zustand';

import type {
  ComparedProduct,
  CompatibilityEntry,
  CompatibilityPair,
} from '@/product-knowledge/ingredients/ingredientCompatibility';
import type { SpecialIngredient } from '@/product-knowledge/ingredients/ingredientUsage';

import { buildProductCompatibilityData } from './productCompatibility';

/** Either products with the table of ingredient interactions, or products that are compared already. */
interface PairValues {
  product_data?: readonly ComparedProduct[];
  ingredients_data?: readonly SpecialIngredient[];
  products?: readonly CompatibilityEntry[];
}

export interface PairState {
  products: readonly CompatibilityEntry[];
  /** The two products whose interactions are being explained. */
  selected_pair: {
    product_data: CompatibilityEntry;
    other_data: CompatibilityEntry;
    /** Undefined when the two products don't interact. */
    interaction_data?: CompatibilityPair;
  } | null;
  setModal(productId: number, otherId: number): void;
  resetModal(): void;
}

export type PairStore = StoreApi<PairState>;

/** The state of one compatibility table. */
export const store = ({ product_data, ingredients_data, products }: PairValues): PairStore =>
  createStore<PairState>()((set, get) => ({
    products: products ?? buildProductCompatibilityData(product_data, ingredients_data),
    selected_pair: null,

    setModal(productId, otherId) {
      const find = (wanted: number) => get().products.find(({ id }) => id === wanted);
      const product = find(productId);
      const other = find(otherId);
      if (!product || !other) return;
      const interaction_data = product.interactions.find(({ other_id }) => other_id === otherId);
      set({ selected_pair: { product_data: product, other_data: other, interaction_data } });
    },

    resetModal: () => set({ selected_pair: null }),
  }));
