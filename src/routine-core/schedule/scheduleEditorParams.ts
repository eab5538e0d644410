import { displayProductsWithRotations, getRotationPairs } from './rotations';
import type { RoutineProduct } from '../store/routineProduct';
import type { AddedProduct } from '../productWrites';

export interface ScheduleEditorParams {
  /** As the routine has it, or as it was just added, under the id of its own. */
  product: (RoutineProduct | AddedProduct) & {
    /** Nothing else is in the routine. */
    isSingle?: boolean;
    /** Another product takes turns with it. */
    hasRotation?: boolean;
  };
  from_add?: boolean;
  /** From 0; -1 for a product that takes turns with another. */
  product_index?: number;
}

/** What the schedule of a routine's product is opened with; nothing when the routine has no such product. */
export function scheduleEditorParams(
  products: readonly RoutineProduct[],
  id: number,
  listed = displayProductsWithRotations(products),
): ScheduleEditorParams | undefined {
  const product = products.find((one) => one.id === id);
  return (
    product && {
      product_index: listed.findIndex((one) => one.id === id),
      product: {
        ...product,
        isSingle: products.length === 1,
        hasRotation: getRotationPairs(products).has(id),
      },
    }
  );
}
