import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';

/** The names of the products that nobody should use in pregnancy, each once. */
export function productsToStop(owned: readonly (Partial<CatalogueProduct> | null | undefined)[]): string[] {
  const names = owned.flatMap((product) =>
    product?.tag_pregnant ? [[product.brand, product.name].filter(Boolean).join(' ')] : [],
  );
  return [...new Set(names)];
}
