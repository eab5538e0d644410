import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import type { SavedProduct } from '@/server-access/endpoints/savedProducts';

/** The names of what the user has and nobody should use in pregnancy, each once. */
export function productsToStop(
  routine: readonly Partial<CatalogueProduct>[],
  shelf: readonly Pick<SavedProduct, 'product_details'>[],
): string[] {
  const owned = [...routine, ...shelf.map(({ product_details }) => product_details)];
  const names = owned.flatMap((product) =>
    product?.tag_pregnant ? [[product.brand, product.name].filter(Boolean).join(' ')] : [],
  );
  return [...new Set(names)];
}
