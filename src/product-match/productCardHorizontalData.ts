import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { categoryText } from '@/product-knowledge/categoryText';
import type { Translate } from '@/product-knowledge/translate';

import { unpackData } from './unpackData';
import type { ScoreOf } from './useProductMatch';

/** A product as a row of a saved list shows it. */
export function productCardHorizontalData(
  product: Partial<CatalogueProduct>,
  scoreOf: ScoreOf,
  skinType: string | null | undefined,
  skinConcerns: readonly string[],
  t: Translate,
) {
  const row = unpackData(product, scoreOf, skinType, skinConcerns, null);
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
