import type { RoutineProduct } from './store/routineProduct';

type Products = readonly RoutineProduct[];
type Items = ReadonlyMap<number, RoutineProduct>;

const itemsOf = new WeakMap<Products, { catalogue: Items; scans: Items }>();

function firstOfEach(products: Products): Items {
  const items = new Map<number, RoutineProduct>();
  for (const product of products) {
    if (!items.has(product.product_id)) items.set(product.product_id, product);
  }
  return items;
}

/**
 * An index of the routine's products by the ids of catalogue products, or of scans. Memoised for each state of the
 * routine, because every product row on the screen asks whether its product is in it.
 */
export function routineItems(products: Products, isScan: boolean): Items {
  let items = itemsOf.get(products);
  if (!items) {
    items = {
      catalogue: firstOfEach(products.filter(({ is_scan }) => !is_scan)),
      scans: firstOfEach(products.filter(({ is_scan }) => is_scan)),
    };
    itemsOf.set(products, items);
  }
  return isScan ? items.scans : items.catalogue;
}
