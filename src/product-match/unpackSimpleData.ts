import { missingLink } from '@/platform/pictures/missingLink';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';

import type { ScoreOf } from './useProductMatch';

/** A product as a small card shows it. */
export function unpackSimpleData(product: Partial<CatalogueProduct> | null | undefined, scoreOf: ScoreOf) {
  const {
    image_list_link,
    image_thumbnail_link,
    brand = 'Brand name',
    name = 'Product Name',
  } = product ?? {};
  const image = image_list_link || image_thumbnail_link;
  return {
    image: image === undefined ? missingLink : image,
    brand,
    name,
    overAllScore: scoreOf(product),
  };
}
