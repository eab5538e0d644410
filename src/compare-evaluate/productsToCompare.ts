import type { ComparedProduct } from '@/product-knowledge/ingredients/ingredientCompatibility';
import { isScanned } from '@/product-knowledge/isScanned';
import type { SavedProduct } from '@/server-access/endpoints/savedProducts';

/** A product of the catalogue or a scan; lists and the product's own screen mark scans each in their way. */
export interface ProductOrScan extends ComparedProduct {
  isScan?: boolean | null;
  is_scan?: boolean | null;
}

/** Gives scans a negative id, because a scan and a product may have the same one. */
const withOwnId = ({ isScan, is_scan, ...product }: ProductOrScan): ComparedProduct =>
  isScanned({ isScan, is_scan }) ? { ...product, id: -product.id } : product;

/** The given products, or the first of them together with the products of a list. */
export function productsToCompare(
  products: readonly ProductOrScan[] = [],
  listed: readonly SavedProduct[] = [],
): ComparedProduct[] {
  const onList = listed.flatMap(({ product_details }) => product_details ?? []);
  return (onList.length > 0 ? [...products.slice(0, 1), ...onList] : products).map(withOwnId);
}
