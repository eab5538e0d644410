import type { SavedProduct } from '@/server-access/endpoints/savedProducts';

type Products = readonly (SavedProduct | null)[];

/** Without a prototype, because users name their lists, and one may be called "constructor". */
const byName = <Value>(): Record<string, Value> => Object.create(null) as Record<string, Value>;

export function transformSavedProductsForLists(products: Products): Record<string, SavedProduct[]> {
  const lists = byName<SavedProduct[]>();
  for (const product of products) {
    for (const { listName } of product?.saved_lists ?? []) (lists[listName] ??= []).push(product!);
  }
  return lists;
}

interface SavedProductIndex {
  lists: Record<string, SavedProduct[]>;
  byId: ReadonlyMap<number, SavedProduct>;
  /** The saved catalogue products, by the products' ids. */
  products: ReadonlyMap<number, SavedProduct>;
  /** The saved scans, by the scans' ids. */
  scans: ReadonlyMap<number, SavedProduct>;
}

const indexes = new WeakMap<Products, SavedProductIndex>();

/** An index by id and by list, memoised for each state of the cache: every visible product row looks itself up. */
export function savedProductIndex(products: Products): SavedProductIndex {
  const known = indexes.get(products);
  if (known) return known;
  const byId = new Map<number, SavedProduct>();
  const catalogue = new Map<number, SavedProduct>();
  const scans = new Map<number, SavedProduct>();
  for (const product of products) {
    if (!product) continue;
    byId.set(product.id, product);
    const items = product.isScan ? scans : catalogue;
    const item = product.product_details?.id;
    if (item !== undefined && !items.has(item)) items.set(item, product);
  }
  const index = { lists: transformSavedProductsForLists(products), byId, products: catalogue, scans };
  indexes.set(products, index);
  return index;
}

/** The saved products by the ids of what was saved: products of the catalogue, or scans. */
export const savedItems = (products: Products, isScan: boolean) =>
  savedProductIndex(products)[isScan ? 'scans' : 'products'];

/** How many products are on each list; the named ones are there with 0 too. */
export function getListCount(names: readonly string[], products: Products): Record<string, number> {
  const counts = byName<number>();
  for (const name of names) counts[name] = 0;
  for (const [name, saved] of Object.entries(savedProductIndex(products).lists)) counts[name] = saved.length;
  return counts;
}
