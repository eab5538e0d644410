import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { type ProductWarning, warningsFor } from '@/product-knowledge/productWarning';

const pregnant = { isPregnant: true, isTeenager: false, isBelow15: false };

/** The names of the products that nobody should use in pregnancy, and of those to ask about, each once. */
export function productsToStop(owned: readonly (Partial<CatalogueProduct> | null | undefined)[]) {
  const namesOf = (warning: ProductWarning) => [
    ...new Set(
      owned
        .filter((product) => warningsFor(product, pregnant).includes(warning))
        .map((product) => [product?.brand, product?.name].filter(Boolean).join(' ')),
    ),
  ];
  return { stop: namesOf('pregnancy'), ask: namesOf('askInPregnancy') };
}
