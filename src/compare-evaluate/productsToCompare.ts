import type { ComparedProduct } from '@/product-knowledge/ingredients/ingredientCompatibility';
import { isScanned } from '@/product-knowledge/isScanned';
import type { SavedProduct } from '@/server-access/endpoints/savedProducts';

/** A product of the catalogue or a scan; lists and the product's own screen mark scans each in their way. */
export interface ProductOrScan extends ComparedProduct {
  isScan?: boolean | null;
  is_scan?: boolean | null;
}

/** A scan may have the id of a product: beside each other they need ids of their own. */
const withOwnId = ({ isScan, is_scan, ...product }: ProductOrScan): ComparedProduct =>
  isScanned({ isScan, is_scan }) ? { ...product, id: -product.id } : product;

/** The products, or the first of them with those on a list, if there are any. */
export function productsToCompare(
  products: readonly ProductOrScan[] = [],
  listed: readonly SavedProduct[] = [],
): ComparedProduct[] {
  const onList = listed.flatMap(({ product_details }) => product_details ?? []);
  return (onList.length > 0 ? [...products.slice(0, 1), ...onList] : products).map(withOwnId);
}
