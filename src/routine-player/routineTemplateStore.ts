import { create } from 'zustand';

import { userDetails } from '@/account/userDetails';
import type { ProductToAdd } from '@/routine-core/productWrites';
import type { ProcessedIngredients } from '@/product-knowledge/ingredients/ingredientEffects';
import { isSunCare } from '@/product-knowledge/routine-steps/routineStepOfProduct';
import { isScanned } from '@/product-knowledge/isScanned';
import { templateStep } from '@/product-search/templateStep';
import { readSchedule } from '@/routine-core/schedule/readSchedule';
import { onLogout } from '@/server-access/accountScope';
import type { ProductSchedule, TrackingProps } from '@/server-access/endpoints/routines';

import { processProductForRoutineTemplate } from './templateMatch';

/** A product that could fill a step. */
export type Candidate = ProductToAdd & {
  /** Whether the user has added the product as their own. */
  customGroup?: boolean;
  /** Whether the product was picked in the product search. */
  fromScroll?: boolean;
};

/** A product picked for a step. */
export type TemplateProduct = Candidate & {
  /** The name of the step, which `step` and `routine_step` both hold. */
  step: string;
  routine_step: string;
  schedule: ProductSchedule;
  tracking_props: TrackingProps;
  specialIngredientsData: ProcessedIngredients;
};

/** The pick for the step of this name: a product with its schedule and the facts about its ingredients. */
export const pickFor = (
  step: string,
  schedule: ProductSchedule,
  product: Candidate,
  { specialIngredientsData }: Pick<TemplateProduct, 'specialIngredientsData'>,
): TemplateProduct => ({
  ...product,
  step,
  routine_step: step,
  schedule: isSunCare(product.sub_group) ? { ...schedule, am: true, pm: false } : schedule,
  tracking_props: schedule.tracking_props,
  specialIngredientsData,
});

/** Compares more than ids, since scans and products of the catalogue are numbered apart. */
export const isSameProduct = (one: ProductToAdd, other: ProductToAdd): boolean =>
  one.id === other.id && isScanned(one) === isScanned(other);

export const isForStep = (
  { step, routine_step }: Pick<TemplateProduct, 'step' | 'routine_step'>,
  name: string,
): boolean => step === name || routine_step === name;

/**
 * Puts a product into its step, in place of the one that was there. A routine holds a product only once, so it leaves
 * the step that it had before.
 */
export function withPick(picked: readonly TemplateProduct[], pick: TemplateProduct): TemplateProduct[] {
  const others = picked.filter((product) => isForStep(product, pick.step) || !isSameProduct(product, pick));
  const place = others.findIndex((product) => isForStep(product, pick.step));
  return place < 0 ? [...others, pick] : others.map((product, index) => (index === place ? pick : product));
}

/** Sorts the picked products in the order of their use: a sunscreen that was picked first still comes last. */
export function inStepOrder(
  picked: readonly TemplateProduct[],
  steps: readonly { name: string }[],
): TemplateProduct[] {
  const place = (product: TemplateProduct) => steps.findIndex(({ name }) => isForStep(product, name));
  return [...picked].sort((one, other) => place(one) - place(other));
}

interface RoutineTemplateStore {
  /** The picked products, in the order in which their steps were filled. */
  products: readonly TemplateProduct[];
  clearOnProductSelect(): void;
  setProducts(products?: readonly TemplateProduct[] | null): void;
  /** Fills a step from the product search. */
  addProductFromSearchbar(
    product: ProductToAdd,
    stepName: string,
    schedule: ProductSchedule,
    concerns: readonly string[],
  ): void;
}

/** What the user has picked for the steps of the template on the screen. */
export const useRoutineTemplateStore = create<RoutineTemplateStore>()((set) => ({
  products: [],
  clearOnProductSelect: () => set({ products: [] }),
  setProducts: (products) => set({ products: [...(products ?? [])] }),
  addProductFromSearchbar(product, stepName, schedule, concerns) {
    const skinType = userDetails.getState().skinType || 'normal';
    const judgement = processProductForRoutineTemplate(product, concerns, skinType);
    const pick = pickFor(stepName, schedule, product, judgement);
    set(({ products }) => ({ products: withPick(products, pick) }));
  },
}));

templateStep.fill = (product, step, schedule, concerns) =>
  useRoutineTemplateStore.getState().addProductFromSearchbar(product, step, readSchedule(schedule), concerns);

onLogout(() => useRoutineTemplateStore.getState().clearOnProductSelect());
