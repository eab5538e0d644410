import { missingLink } from '@/platform/pictures/missingLink';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { pickFields } from '@/product-knowledge/pickFields';
import { pickFieldsForMock } from '@/product-knowledge/productFields';
import { sunFactor } from '@/product-knowledge/sunFactor';

import type { ScoreOf } from './useProductMatch';

/** A product as a row of search results shows it. Missing fields get a default value, null stays. */
export function unpackData(
  product: Partial<CatalogueProduct>,
  scoreOf: ScoreOf,
  skinType: string | null | undefined,
  skinConcerns: readonly string[] = [],
  defaultBrand: string | null = 'brand name',
  withMockData = false,
) {
  const {
    image_list_link: img = missingLink,
    efficiency = null,
    base_score = null,
    image_thumbnail_link: thumbnail = missingLink,
    brand: itemBrand = defaultBrand,
    name = 'name',
    index: productIndex = '0',
    id: productId = 0,
    super_group: category = 'category',
    sub_group: sub_category = 'sub_category',
    price_euro_affiliates: priceEuro = null,
  } = product;
  const { [skinType ?? '']: skinTypeProduct = 1 } = product as Readonly<Record<string, number | null>>;
  return {
    img,
    efficiency,
    base_score,
    thumbnail,
    itemBrand,
    name,
    productIndex,
    productId,
    product_details_ID: product.product_details?.id ?? 0,
    category,
    sub_category,
    skinTypeProduct,
    priceEuro,
    mockData: withMockData ? { product_details: pickFields(product, pickFieldsForMock) } : {},
    mainConcernScores: pickFields(product, skinConcerns) as Record<string, number | null>,
    spf: sunFactor(product),
    overAllScore: scoreOf(product),
  };
}
