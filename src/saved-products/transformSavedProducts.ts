import { pictureFields } from '@/product-knowledge/pictureFields';
import type { SavedItem, SavedList, SavedProduct } from '@/server-access/endpoints/savedProducts';

/** Keeps one list of each name, the newest, at the place where its name came first. */
export function transformSavedLists(lists: readonly SavedList[]): SavedList[] {
  const newest = new Map<string, SavedList>();
  for (const list of lists) {
    const other = newest.get(list.listName);
    if (!other || (list.createdAt ?? '') > (other.createdAt ?? '')) newest.set(list.listName, list);
  }
  return [...newest.values()];
}

/** Changes the record itself: a saved scan gets a product's form, so that screens draw both alike. */
export function transformSavedProducts(product: SavedProduct): SavedProduct {
  if (Object.keys(product).length === 0) return product;
  const scan = product.product_scan;
  product.isScan = Boolean(scan);
  product.scanSaved = Boolean(scan);
  if (!scan) return product;
  product.product_details = {
    isScan: true,
    scanSaved: true,
    ...scan.output?.product_DB,
    name: scan.name,
    brand: scan.brand,
    id: scan.id,
    saved_id: product.id,
    ...pictureFields(scan.front_photo),
  } as SavedItem;
  return product;
}
