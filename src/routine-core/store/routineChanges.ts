import { withNewcomers } from '@/product-knowledge/routine-steps/routineOrder';

import type { RoutineContent } from './readRoutine';
import type { RoutineProduct } from './routineProduct';

/** The id of a product that the server doesn't have yet. */
export const notStored = -1;

export type ProductChanges = Partial<RoutineProduct>;

const isSameItem = (one: ProductChanges, other: ProductChanges) =>
  one.product_id === other.product_id && one.is_scan === other.is_scan;

const unpaired = (product: RoutineProduct, fields: Partial<RoutineProduct['schedule']> = {}) => ({
  ...product,
  rotation_product: null,
  schedule: { ...product.schedule, rotation_products: [], ...fields },
});

/** Puts a product at the end; one that is there already stays as it is. */
export function withProduct(routine: RoutineContent, product: RoutineProduct): RoutineContent {
  if (routine.products.some((other) => isSameItem(other, product))) return routine;
  return { ...routine, products: [...routine.products, product] };
}

/**
 * Changes a product, and links or unlinks the partners that it takes turns with. Products without a server id share
 * `notStored`, so they are told apart by what was added.
 */
export function withChangedProduct(
  { products, product_order }: RoutineContent,
  id: number,
  changes: ProductChanges,
): RoutineContent {
  const index = products.findIndex(
    (product) =>
      product.routine_product_id === id &&
      (id !== notStored || changes.product_id === undefined || isSameItem(product, changes)),
  );
  const before = products[index];
  const product = before && { ...before, ...changes };
  if (!product) return { products, product_order };

  const stepOf = (other: number) =>
    (other === product.id ? product : products.find((one) => one.id === other))?.schedule;
  // What takes turns with another product stands in that one's place.
  const hasOwnPlace = product.id !== notStored && !product.schedule.isRotationProduct;
  const order = hasOwnPlace ? withNewcomers(product_order, [product.id], stepOf) : product_order;

  const partnerOf = ({ schedule }: RoutineProduct) =>
    schedule.freq === 'rotation' ? schedule.rotation_products?.[0] : undefined;
  const [formerPartner, partner] = [partnerOf(before), partnerOf(product)];
  return {
    products: products.map((other, place) => {
      if (place === index) return product;
      if (other.id === partner) {
        return { ...other, schedule: { ...other.schedule, rotation_products: [product.id] } };
      }
      return other.id === formerPartner ? unpaired(other) : other;
    }),
    product_order: order,
  };
}

/** Takes a product out that the server has refused. */
export function withoutRefused(
  { products, ...routine }: RoutineContent,
  refused: ProductChanges,
): RoutineContent {
  const isRefused = (product: RoutineProduct) => product.id === notStored && isSameItem(product, refused);
  return { ...routine, products: products.filter((product) => !isRefused(product)) };
}

/** Takes a product out; the one that took turns with it has to be scheduled anew. */
export function withoutProduct({ products, product_order }: RoutineContent, id: number): RoutineContent {
  const removed = products.find((product) => product.routine_product_id === id);
  if (!removed) return { products, product_order };
  const isTurnOf = ({ schedule }: RoutineProduct) =>
    removed.schedule.isRotationProduct && schedule.rotation_products?.[0] === id;
  return {
    products: products
      .filter((product) => product !== removed)
      .map((product) => (isTurnOf(product) ? unpaired(product, { freq: null }) : product))
      .map((product) =>
        product.orderNumber > removed.orderNumber
          ? { ...product, orderNumber: product.orderNumber - 1 }
          : product,
      ),
    product_order: product_order.filter((other) => other !== id),
  };
}
