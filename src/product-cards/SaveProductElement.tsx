import type { SavedItem } from '@/server-access/endpoints/savedProducts';
import { AddProductsToMultipleLists } from '@/saved-products/AddProductsToMultipleLists';
import { useSavedProduct } from '@/saved-products/queries';

interface SaveProductElementProps {
  /** The id of the catalogue product, or of the scan. */
  product_id: number;
  product: SavedItem;
  isScan?: boolean;
  /** Shows a row for a sheet of actions, in place of the heart alone. */
  asRow?: boolean;
}

const none: never[] = [];

/** A heart that tells whether the product is saved, and opens the choice of its lists. */
export function SaveProductElement({ product_id, product, isScan = false, asRow }: SaveProductElementProps) {
  const saved = useSavedProduct(product_id, isScan);
  return (
    <AddProductsToMultipleLists
      fromProduct
      asRow={asRow}
      savedLists={saved?.saved_lists ?? none}
      product_details={product}
      product_id={saved?.id}
      isScan={isScan}
    />
  );
}
