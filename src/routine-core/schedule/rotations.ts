import type { RoutineProduct } from '../store/routineProduct';

/** Whether a product no longer takes turns with a main product, whose own record may still say so. */
const hasLeft = ({ schedule: { freq, rotation_products: mains } }: RoutineProduct, main: number) =>
  freq === 'rotation' ? !!mains?.length && !mains.includes(main) : Boolean(freq);

/** From the id of a main product to that of the product that takes turns with it. */
export function getRotationPairs(products: readonly RoutineProduct[]): Map<number, number> {
  const byId = new Map(products.map((product) => [product.id, product]));
  const pairs = new Map<number, number>();
  for (const { id, schedule } of products) {
    for (const partner of schedule.rotation_products ?? []) {
      const other = byId.get(partner);
      if (schedule.isRotationProduct) pairs.set(partner, id);
      else if (!other || !hasLeft(other, id)) pairs.set(id, partner);
    }
  }
  // Used as needed, a product has no days on which another could take its turn.
  return new Map([...pairs].filter(([main]) => byId.get(main)?.schedule.freq !== 'need'));
}

/** One entry for each pair: the main product, which carries its partner. */
export function displayProductsWithRotations(products: readonly RoutineProduct[]): RoutineProduct[] {
  const pairs = getRotationPairs(products);
  const partners = new Set(pairs.values());
  const byId = new Map(products.map((product) => [product.id, product]));
  return products.flatMap((product) => {
    const partner = pairs.get(product.id);
    const isShownWithAnother = partner === undefined && partners.has(product.id);
    if (product.schedule.isRotationProduct || isShownWithAnother) return [];
    const rotation_product = partner === undefined ? undefined : byId.get(partner);
    return [rotation_product ? { ...product, rotation_product } : { ...product }];
  });
}

/** `displayProductsWithRotations` in the routine's order; products that the order lacks come first. */
export function displayProductsWithRotationsOrdered(
  products: readonly RoutineProduct[],
  order: readonly number[],
): RoutineProduct[] {
  const places = new Map(order.map((id, place) => [id, place + 1]));
  return displayProductsWithRotations(products)
    .map((product) => ({ ...product, orderNumber: places.get(product.id) ?? 0 }))
    .sort((one, other) => one.orderNumber - other.orderNumber);
}
