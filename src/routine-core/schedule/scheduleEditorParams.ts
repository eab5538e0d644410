import { displayProductsWithRotations, getRotationPairs } from './rotations';
import type { RoutineProduct } from '../store/routineProduct';
import type { AddedProduct } from '../productWrites';

export interface ScheduleEditorParams {
  /** A product of the routine, or one that was just added and still has its id from the catalogue or the scan. */
  product: (RoutineProduct | AddedProduct) & {
    /** Whether the routine has no other product. */
    isSingle?: boolean;
    /** Whether another product takes turns with this one. */
    hasRotation?: boolean;
  };
  from_add?: boolean;
  /** The product's position in the routine from 0; -1 when it takes turns with another one. */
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
