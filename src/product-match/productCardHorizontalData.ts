import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { categoryText } from '@/product-knowledge/categoryText';
import type { Translate } from '@/product-knowledge/translate';

import { unpackData } from './unpackData';

/** A product as a row of a saved list shows it. */
export function productCardHorizontalData(
  product: Partial<CatalogueProduct>,
  skinType: string | null | undefined,
  skinConcerns: readonly string[],
  t: Translate,
  withExplanation = false,
) {
  const row = unpackData(product, skinType, skinConcerns, null, false, withExplanation);
  const {
    overAllScore,
    skinTypeProduct,
    img,
    thumbnail,
    itemBrand,
    name,
    priceEuro,
    mainConcernScores,
    spf,
  } = row;
  return {
    overAllScore,
    mainGroup: categoryText(row.category, row.sub_category, t),
    skinTypeProduct,
    img,
    thumbnail,
    itemBrand,
    name,
    priceEuro,
    mainConcernScores,
    spf,
  };
}
