import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { product_catalog_fields } from '@/product-knowledge/productFields';

import { apiPath, strapiClient } from '../strapiClient';
import type { Answer, Collection, Single, Stored } from './answers';

/** The questions of a review; an answer is its position in the questionnaire. */
export type ReviewAnswer =
  | 'whenPurchase'
  | 'valueForMoney'
  | 'buyAgain'
  | 'improvedSkin'
  | 'didStop'
  | 'whyStop'
  | 'texture'
  | 'feelingSkin'
  | 'moisturizingEffect'
  | 'absorption'
  | 'shine'
  | 'underMakeup'
  | 'productFinish'
  | 'cleanserDetails'
  | 'cleanserDetailsMakeup1'
  | 'cleanserDetailsMakeup2'
  | 'sunscreenInfo1'
  | 'sunscreenInfo2'
  | 'sunscreenInfo3';

export interface ProductReview extends Stored, Partial<Record<ReviewAnswer, number | null>> {
  /** Stars from 0 to 5, half ones too. */
  overall?: number | null;
  productCategory?: string | null;
  productCategoryMistake?: boolean | null;
  texturePhoto?: unknown;
  user_id?: string | null;
  userSkinType?: string | null;
  userCountry?: string | null;
  product_id?: number | null;
  product?: CatalogueProduct | null;
}

/** A review as it is sent to the server: the product is an id. */
export type ReviewFields = Partial<Omit<ProductReview, 'product'>> & { product?: number | null };

export const getUserReviews = (): Answer<{ id: number; product_reviews?: ProductReview[] }> =>
  strapiClient.get('users/me', { populate: { product_reviews: true }, fields: ['id'] });

export const saveNewReview = (review: { data: ReviewFields }): Answer<Single<ProductReview>> =>
  strapiClient.post('product-reviews', review);

export const getReview = (id: number): Answer<Single<ProductReview>> =>
  strapiClient.get(apiPath`product-reviews/${id}`);

export const updateReview = (id: number, review: { data: ReviewFields }): Answer<Single<ProductReview>> =>
  strapiClient.put(apiPath`product-reviews/${id}`, review);

export const getRecentReviews = (page = 1, pageSize = 10): Answer<Collection<ProductReview>> =>
  strapiClient.get('product-reviews', {
    populate: { product: { fields: product_catalog_fields } },
    sort: ['createdAt:desc'],
    pagination: { page, pageSize },
  });

type AgreementQuestion =
  | 'valueForMoney'
  | 'buyAgain'
  | 'improvedSkin'
  | 'absorption'
  | 'shine'
  | 'underMakeup';
type ChoiceQuestion =
  | 'whyStop'
  | 'feelingSkin'
  | 'texture'
  | 'cleanserDetails'
  | 'moisturizingEffect'
  | 'cleanserDetailsMakeup1'
  | 'cleanserDetailsMakeup2'
  | 'sunscreenInfo1'
  | 'sunscreenInfo2'
  | 'sunscreenInfo3';

/**
 * What one group of reviewers said of a product: "overall" is everybody, the others are skin types. Agreement
 * is the share of high answers from 0 to 1; choices are counted by their key.
 */
export interface ReviewGroup
  extends
    Partial<Record<AgreementQuestion, number | null>>,
    Partial<Record<ChoiceQuestion, Record<string, number> | null>> {
  skinType: string;
  reviewCount: number;
  overall?: number | null;
}
export type AccumulatedReviews = ReviewGroup[];

export const getSingleProductReviews = (productId: number): Answer<AccumulatedReviews> =>
  strapiClient.get(apiPath`product-reviews/accumulate-reviews/${productId}`);

/** The summary of a product's reviews, counted anew in place of the server's cached one. */
export const getSingleProductReviewsNoCache = (productId: number): Answer<AccumulatedReviews> =>
  strapiClient.post('product-reviews/get-accumulated-reviews', { product_id: productId });
