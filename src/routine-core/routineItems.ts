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
 * The products of a routine by the ids of what was added: products of the catalogue, or scans. Worked out once for
 * each state of the routine: every product row on the screen asks whether its product is in it.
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
