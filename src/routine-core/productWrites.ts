import { useCallback } from 'react';

import { t } from '@/language/t';
import { userDetails } from '@/account/userDetails';
import { showAlert } from '@/design-system/overlays/showAlert';
import { localDate } from '@/platform/clock/dayClock';
import { specialIngredientsSingleProduct } from '@/product-match/cachedIngredients';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import {
  processIngredientData,
  type KnownIngredientsData,
} from '@/product-knowledge/ingredients/ingredientUsage';
import { isScanned } from '@/product-knowledge/isScanned';
import { navigateWithRef } from '@/routing/navigationRef';
import { forSameAccount } from '@/server-access/accountScope';
import type { ProductSchedule, TrackingProps } from '@/server-access/endpoints/routines';
import { queryClient } from '@/server-access/queryClient';
import { specialIngredientsQuery } from '@/server-access/referenceQueries';
import { showFailure } from '@/server-access/toasts/showFailure';

import { addProductOnce } from './addProductOnce';
import { ingredientWaitingTime } from './getProductTrackingProps';
import { userRoutineQuery } from './queries';
import { editRoutine, type ScheduleChanges } from './store/routineEdits';
import { readSchedule } from './schedule/readSchedule';
import { notStored, withoutRefused } from './store/routineChanges';
import { routineItems } from './routineItems';
import { emptyTrackingProps } from './store/routineProduct';
import { useRoutineProductsStore } from './store/routineProductsStore';
import { smartSchedule } from './schedule/smartSchedule';
import { restOfRoutine } from './schedule/strongDays';
import { inTurnOf, keepShown, refreshRoutine, showRoutine } from './store/unsavedChanges';

/** A product of the catalogue, or a scan under its own id. */
export type ProductToAdd = CatalogueProduct & { is_scan?: boolean | null; isScan?: boolean | null };

export type AddedProduct = ProductToAdd & {
  is_scan: boolean;
  schedule: ProductSchedule;
  tracking_props: TrackingProps;
  specialIngredientsData: KnownIngredientsData;
};

const nothingKnown = {
  highestAmNumberData: null,
  lowestFrequencyData: null,
  highestWaitingTimeData: null,
  expectationTime: null,
};

/** The product as it enters a routine: scheduled as its category and ingredients ask for, if they are known. */
function prepare(product: ProductToAdd): AddedProduct {
  const specialIngredientsData = product.ingredients_normalized
    ? processIngredientData(specialIngredientsSingleProduct(product.ingredients_normalized))
    : nothingKnown;
  const { products } = useRoutineProductsStore.getState();
  const today = localDate();
  const wait_time = ingredientWaitingTime(specialIngredientsData.highestWaitingTimeData);
  const tracking_props = { ...emptyTrackingProps, wait_time };
  const blank = { ...readSchedule(null), first_day: today, tracking_props };
  const rest = restOfRoutine(products, { today });
  const filledIn = smartSchedule(blank, { ...product, specialIngredientsData }, products.length + 1, rest);
  const schedule = filledIn.freq ? filledIn : blank;
  return {
    ...product,
    is_scan: isScanned(product),
    schedule,
    tracking_props: schedule.tracking_props,
    specialIngredientsData,
  };
}

/** The routine in the store. Right after the start the one that the user follows may still be on its way. */
async function routineToFill(): Promise<number | null> {
  const { routine_id } = useRoutineProductsStore.getState();
  const { current_routine_id: current } = userDetails.getState();
  if (routine_id !== null || !current) return routine_id;
  showRoutine(await forSameAccount(queryClient.fetchQuery(userRoutineQuery(current))));
  return useRoutineProductsStore.getState().routine_id;
}

export interface AddResult {
  added: boolean;
  added_product?: AddedProduct;
}

/** Shows a product in a routine, then brings it to the server. One that the server refuses is taken back. */
async function addTo(routine_id: number, product: ProductToAdd): Promise<AddResult> {
  const { addProduct, is_in_routine, updateRoutineProduct: change } = useRoutineProductsStore.getState();
  const added_product = prepare(product);
  const { id: product_id, is_scan, schedule, tracking_props } = added_product;
  if (!addProduct(added_product, is_scan)) return { added: false, added_product };

  const callOff = keepShown({
    routine: routine_id,
    show: () => void (is_in_routine(product_id, is_scan) || addProduct(added_product, is_scan)),
  });
  const item = is_scan
    ? { product_id: null, product_scan_id: product_id, product: null, product_scan: product_id }
    : { product_id, product_scan_id: null, product: product_id, product_scan: null };
  const { user_strapi_id: user_id } = userDetails.getState();
  const fields = { user_id, routine_id, routine: routine_id, ...item, schedule, tracking_props, is_scan };
  // The store is only changed if it still has this routine when the answer arrives.
  const isShown = () => useRoutineProductsStore.getState().routine_id === routine_id;
  try {
    const stored = await forSameAccount(inTurnOf(routine_id, () => addProductOnce(fields)));
    const { id, createdAt: created_at } = stored;
    if (isShown()) change(notStored, { id, routine_product_id: id, created_at, product_id, is_scan });
    refreshRoutine(routine_id);
    return { added: true, added_product };
  } catch (error) {
    if (isShown()) {
      useRoutineProductsStore.setState((routine) => withoutRefused(routine, { product_id, is_scan }));
    }
    throw error;
  } finally {
    callOff();
  }
}

function offerTemplates() {
  const openTemplates = () => navigateWithRef('HomeStack', { screen: 'RoutineTemplatesList' });
  showAlert(t('routines.createFirst'), undefined, [
    { text: t('close'), style: 'cancel' },
    { text: t('routines.exploreTemplates'), onPress: openTemplates, isPreferred: true },
  ]);
}

/** Adds a product to the routine on the screen, the one that the user follows unless it shows another. */
export async function addProductToRoutine(product?: ProductToAdd | null): Promise<AddResult> {
  if (!product) return { added: false };
  try {
    // Waits for the facts about ingredients, on which a schedule depends; right after the start they may still be
    // loading.
    await forSameAccount(queryClient.ensureQueryData(specialIngredientsQuery()));
    const routine_id = await routineToFill();
    if (routine_id) return await addTo(routine_id, product);
    offerTemplates();
  } catch (error) {
    showFailure(error);
  }
  return { added: false };
}

/**
 * Changes a product's schedule; given the schedule `before` the user's changes, only the changed fields are written.
 */
const changeProduct = (id: number, changes: ScheduleChanges, before?: ProductSchedule) =>
  editRoutine({ id, changes, before });

const removeProduct = (id: number) => editRoutine({ id });

/** Products without a server id are left out of the order: they get their place when they arrive. */
const saveOrder = (ids: readonly number[]) => editRoutine({ order: ids.filter((id) => id > 0) });

export const useAddUserRoutineProduct = () => addProductToRoutine;
export const useUpdateUserRoutineProduct = () => changeProduct;
export const useDeleteUserRoutineProduct = () => removeProduct;
export const useEditRoutineProductOrder = () => saveOrder;

/**
 * Gives a function from a product or scan to its id in the routine; the function changes with the routine's products.
 */
export function useGetRoutineProductIdByProductId() {
  const products = useRoutineProductsStore((routine) => routine.products);
  return useCallback(
    (productId: number | string, isScan = false) =>
      routineItems(products, isScan).get(Number(productId))?.routine_product_id,
    [products],
  );
}
