import { consistencies } from '@/product-knowledge/consistencies';
import { skinTypes } from '@/product-knowledge/skin/skinModel';

import { type SeededRandom, seededRandom } from '../seededRandom';
import type { StoredProduct } from './completeProduct';

const countries = ['ES', 'DE', 'US', 'GB', 'MX', 'FR', 'PL', 'AR', 'IT', 'CO', 'CA', 'AU'];

export interface ReviewRecord extends Record<string, unknown> {
  id: number;
  product: number;
  overall: number;
}

/** Creates reviews by people with different skin, which mostly agree with the product's scores. */
export function createReviews(
  product: StoredProduct,
  count: number,
  firstId: number,
  newest: number,
): ReviewRecord[] {
  const random = seededRandom(`reviews of ${product.id}`);
  return Array.from({ length: count }, (_, at) => createReview(product, firstId + at, newest, random));
}

function createReview(
  product: StoredProduct,
  id: number,
  newest: number,
  random: SeededRandom,
): ReviewRecord {
  const skinType = random.pick(skinTypes);
  const fit = product[skinType] ?? 0.5;
  const quality = 0.35 * fit + 0.35 * (product.efficiency ?? 0.4) + 0.1 * (product.base_score ?? 1);
  const mood = quality + (random.next() + random.next() - 1) * 0.45;
  const overall = Math.max(1, Math.min(5, Math.round((1.8 + mood * 4.2) * 2) / 2));
  /** The answer to a question of the review, from 0 (strongly disagree) to 4 (strongly agree). */
  const agreement = (lift = 0) =>
    Math.max(0, Math.min(4, Math.round(overall - 1 + lift + (random.next() - 0.5) * 1.6)));
  const stopped = overall < 2.5 && random.chance(0.7);
  const tooRich = skinType === 'oily' && fit < 0.45;
  const texture = consistencies.indexOf(product.consistency ?? '');

  return {
    id,
    product: product.id,
    product_id: product.id,
    createdAt: new Date(newest - Math.floor(random.next() ** 2 * 700 * 86_400_000)).toISOString(),
    userSkinType: skinType,
    userCountry: random.pick(countries),
    productCategory: reviewCategory(product),
    productCategoryMistake: false,
    overall,
    whenPurchase: random.whole(0, 2),
    valueForMoney: agreement((product.price_euro ?? 15) > 40 ? -0.8 : 0.2),
    buyAgain: agreement(),
    improvedSkin: agreement(-0.4),
    didStop: stopped ? random.whole(2, 3) : random.whole(0, 1),
    whyStop: stopped ? random.pick(tooRich ? [3, 4] : product.tag_fragrance ? [0, 2, 6] : [1, 3, 6]) : null,
    texture: texture < 0 ? consistencies.length : texture,
    feelingSkin:
      overall >= 3.5 ? random.pick([2, 6, 6, 7]) : tooRich ? random.pick([0, 4]) : random.pick([1, 3, 5, 7]),
    ...(product.super_group === 'moisturizer' && {
      moisturizingEffect: tooRich ? 2 : overall >= 3 ? 0 : 1,
      absorption: agreement(),
      shine: tooRich ? 3 : random.whole(0, 2),
      underMakeup: agreement(),
    }),
    ...(product.super_group === 'cleanser' && {
      cleanserDetails: overall >= 3.5 ? 0 : skinType === 'dry' ? 2 : random.pick([1, 2, 3]),
      cleanserDetailsMakeup1: random.whole(0, 2),
      cleanserDetailsMakeup2: random.whole(1, 2),
    }),
  };
}

const reviewCategory = ({ super_group }: StoredProduct) =>
  super_group === 'moisturizer' || super_group === 'cleanser' ? super_group : 'basic';
