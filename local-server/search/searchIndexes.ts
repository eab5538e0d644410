import { product_catalog_fields_tags } from '@/product-knowledge/productFields';
import { skin_concerns, skinTypes } from '@/product-knowledge/skinModel';

import { SearchIndex } from './searchIndex';

const popularity = [
  'number_of_reviews',
  'number_of_shares',
  'number_of_comparisons',
  'review_score',
  'routines_products',
];
const scores = [...skinTypes, ...skin_concerns];

/** The three indexes that the app asks. Whoever writes a product, a brand or a barcode puts it here as well. */
export function createSearchIndexes() {
  const products = new SearchIndex({
    searchable: ['name', 'brand', 'sub_group', 'ingredients_normalized'],
    filterable: [
      'id',
      'duplicate',
      'brand',
      'super_group',
      'sub_group',
      'consistency',
      'regions',
      'stores',
      'ingredient_filter',
      'ingredients_normalized',
      'name_tokens',
      'price_euro_affiliates',
      'spf',
      'tag_spf_15',
      'tag_spf_30',
      'tag_spf_50',
      'tag_uv_filter',
      ...product_catalog_fields_tags,
      ...scores,
      ...popularity,
    ],
    sortable: [
      ...scores,
      ...popularity,
      'price_euro_affiliates',
      'efficiency',
      'base_score',
      'createdAt',
      'name',
      'brand',
    ],
  });
  return {
    'product-filter': products,
    brand: new SearchIndex({
      searchable: ['brand', 'producer'],
      filterable: ['id', 'verified', 'cruelty_free', 'country_code', 'brand'],
      sortable: ['products', 'brand'],
    }),
    ean: new SearchIndex({
      exactly: 'ean',
      searchable: ['ean'],
      filterable: ['id', 'ean'],
      sortable: [],
      // The index keeps the product's id only, so a barcode always shows the product as it is now.
      complete({ product_details: productId, ...document }) {
        const product = typeof productId === 'number' ? products.document(productId) : undefined;
        return product ? { ...document, product_details: product } : document;
      },
    }),
  };
}

export type SearchIndexes = ReturnType<typeof createSearchIndexes>;
