import {
  processIngredientData,
  specialIngredientsDict,
  type SpecialIngredient,
} from '@/product-knowledge/ingredients/ingredientUsage';
import { inOrderOfSteps, withNewcomers } from '@/product-knowledge/routine-steps/routineOrder';
import type { StoredRoutineProduct, TrackingProps, UserRoutine } from '@/server-access/endpoints/routines';

import { getProductTrackingProps } from '../getProductTrackingProps';
import { readSchedule } from '../schedule/readSchedule';
import { emptyTrackingProps, type RoutineProduct } from './routineProduct';

export interface RoutineContent {
  products: RoutineProduct[];
  /** Ids of routine products, as the user sorted them. */
  product_order: number[];
}

/** What a routine is called and where it comes from. */
export interface RoutineDetails {
  id?: number;
  routine_id?: number;
  routineName: string | null;
  routine_goal?: unknown;
  emoji: string | null;
  isDefault?: boolean | null;
  created_at?: string;
  updated_at?: string;
  /** Whether a product still waits for its schedule. */
  unscheduled?: boolean;
}

/** The fields of the product itself, by whatever way it came into the routine. */
function productFields(stored: StoredRoutineProduct, isScan: boolean, nameOfMissing: string) {
  const { product, product_scan: scan } = stored;
  if (!isScan) {
    const product_id = product?.id ?? stored.product_id ?? 0;
    return product ? { ...product, product_id } : { name: nameOfMissing, product_id };
  }
  const picture = scan?.front_photo;
  return {
    ...scan?.output?.product_DB,
    // A deleted scan has lost its name.
    name: scan?.name || nameOfMissing,
    scanSaved: Boolean(scan?.name || scan?.brand),
    brand: scan?.brand,
    product_id: scan?.id ?? stored.product_scan_id ?? 0,
    image_main_link: picture,
    image_thumbnail_link: picture,
  };
}

/** Fills in the times that a stored product lacks, so that every product can be timed. */
function complete(props: Partial<TrackingProps>): TrackingProps {
  const given = Object.entries(props).filter(([, value]) => value != null);
  return { ...emptyTrackingProps, ...Object.fromEntries(given) };
}

export interface RoutineKnowledge {
  specialIngredients?: readonly SpecialIngredient[];
  /** The name for a product that the catalogue no longer has: the user must find it to remove it. */
  nameOfMissing: string;
}

function readRoutineProduct(
  stored: StoredRoutineProduct,
  orderNumber: number,
  { specialIngredients, nameOfMissing }: RoutineKnowledge,
): RoutineProduct {
  const is_scan = Boolean(stored.is_scan ?? stored.product_scan);
  const fields = productFields(stored, is_scan, nameOfMissing);
  const specialIngredientsData = processIngredientData(
    specialIngredientsDict((fields as Partial<RoutineProduct>).ingredients_normalized, specialIngredients),
  );
  const schedule = readSchedule(stored.schedule);
  const tracking_props = complete(
    stored.tracking_props ??
      getProductTrackingProps(schedule.sub_step, specialIngredientsData.highestWaitingTimeData),
  );
  return {
    ...fields,
    id: stored.id,
    routine_product_id: stored.id,
    is_scan,
    created_at: stored.createdAt,
    schedule: { ...schedule, tracking_props },
    tracking_props,
    orderNumber,
    specialIngredientsData,
  };
}

/** A routine as the server keeps it, ready to be planned and shown. */
export function readRoutine(routine: UserRoutine, knowledge: RoutineKnowledge): RoutineContent {
  const stored = routine.routine_products ?? [];
  const schedules = new Map(stored.map(({ id, schedule }) => [id, schedule ?? undefined]));
  const shown = stored.filter(({ schedule }) => !schedule?.isRotationProduct);
  // Until the user sorts the products, they follow the order of steps, not that in which they were added.
  const inSteps = inOrderOfSteps(shown, ({ id }) => schedules.get(id)).map(({ id }) => id);
  // Adds the products that the stored order lacks, because they took turns with others when the user sorted it.
  const product_order = routine.product_order?.length
    ? withNewcomers(routine.product_order, inSteps, (id) => schedules.get(id))
    : inSteps;
  const places = new Map(product_order.map((id, place) => [id, place + 1]));
  const products = stored
    .map((product) => readRoutineProduct(product, places.get(product.id) ?? 0, knowledge))
    .sort((one, other) => one.orderNumber - other.orderNumber);
  return { products, product_order };
}

export const readRoutineDetails = (routine: UserRoutine): RoutineDetails => ({
  id: routine.id,
  routine_id: routine.id,
  routineName: routine.routineName,
  emoji: routine.emoji ?? null,
  isDefault: routine.isDefault,
  routine_goal: routine.routine_goal,
  created_at: routine.createdAt,
  updated_at: routine.updatedAt,
});
