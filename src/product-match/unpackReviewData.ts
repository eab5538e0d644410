import { missingLink } from '@/platform/pictures/missingLink';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { reviewQuestions, stepMapper } from '@/product-knowledge/reviewQuestions';

/** A review as the server sends it: beside these fields, one per answered question. */
export interface ReviewRecord {
  product?: Partial<CatalogueProduct> | null;
  overall?: number | null;
  userSkinType?: string | null;
  userCountry?: string | null;
  [answer: string]: unknown;
}

/** Questions of a review whose answers aren't shown as words. */
const notWorded = ['productCategory', 'whenPurchase', 'didStop', 'overall'];

function wordedAnswers(review: ReviewRecord) {
  const answered = Object.entries(review).flatMap(([key, answer]) => {
    const question = reviewQuestions.find((step) => step.key === key);
    if (!question || answer == null || notWorded.includes(key)) return [];
    return [[key, { question: question.q, answer: stepMapper[answer as number] }] as const];
  });
  return Object.fromEntries(answered);
}

/** A review as its preview card shows it. */
export function unpackReviewData(review: ReviewRecord, skinType: string | null | undefined) {
  const product = review.product ?? {};
  const {
    image_main_link: image = missingLink,
    brand,
    name = 'Product Name',
    price_euro_affiliates: price_euro = null,
    base_score = null,
    efficiency = null,
    id: product_details_ID = 0,
    super_group: category = 'missing',
  } = product;
  const { [skinType ?? '']: skinTypeScore = 0 } = product as Readonly<Record<string, number | null>>;
  return {
    product: {
      image,
      brand: brand || 'Brand name',
      name,
      price_euro,
      base_score,
      efficiency,
      product_details_ID,
      skinTypeScore,
      category,
    },
    reviewer: { skinType: review.userSkinType ?? null, country: review.userCountry ?? null },
    overall: review.overall ?? null,
    review: wordedAnswers(review),
  };
}
