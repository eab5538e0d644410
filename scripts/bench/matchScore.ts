import { matchScore } from '@/product-knowledge/matchScore';
import { product_catalog_fields } from '@/product-knowledge/productFields';
import { skin_concerns, skinTypes } from '@/product-knowledge/skinModel';

import { measure } from '../measure';

const profile = {
  skinType: 'oily',
  skinConcerns: ['concern_mild_acne', 'concern_pores', 'concern_sensitive_skin', 'concern_wrinkles'],
};

const products = Array.from({ length: 10_000 }, (_, id) => ({
  ...Object.fromEntries(product_catalog_fields.map((field) => [field, null])),
  ...Object.fromEntries(
    [...skinTypes, ...skin_concerns].map((field, place) => [field, ((id + place * 37) % 101) / 100]),
  ),
  sub_group: id % 2 ? 'day cream' : 'gel cleanser',
}));

export async function bench() {
  const milliseconds = await measure(() => products.forEach((product) => matchScore(product, profile)));
  return [{ what: 'match score of 10,000 products', milliseconds, atMost: 100 }];
}
