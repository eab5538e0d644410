import { useEffect } from 'react';

import { userDetails } from '@/account/userDetails';
import { t } from '@/language/t';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { reviewQuestions } from '@/product-knowledge/reviewQuestions';
import { putOnList } from '@/saved-products/putOnList';
import { loadSaved } from '@/saved-products/queries';
import { cachedProducts } from '@/saved-products/savedCache';
import { savedItems } from '@/saved-products/savedProductIndex';
import {
  saveNewReview,
  updateReview,
  type ProductReview,
  type ReviewFields,
} from '@/server-access/endpoints/reviews';
import type { SavedItem } from '@/server-access/endpoints/savedProducts';
import { statusOf } from '@/server-access/httpClient';
import { createOutbox } from '@/server-access/outbox/createOutbox';
import { changeOf } from '@/server-access/pendingChanges';
import { showActionError } from '@/server-access/toasts/toasts';

import { enforceReviews, ownReviewsKey, readOwnReviews, recentReviewsKey } from './queries';
import { dropReviewDraft, readReviewDraft, type Answers } from './reviewDraft';
import { words } from './words';

interface WrittenReview {
  product: SavedItem;
  /** The id of the earlier review that this one changes. */
  review_id?: number;
  answers: Answers;
  fields: ReviewFields;
}

/** How the user has saved the product, if at all. */
const savedAs = ({ id }: SavedItem) => savedItems(cachedProducts(), false).get(id);

const isOf =
  ({ product, review_id }: WrittenReview) =>
  (review: ProductReview) =>
    review.id === review_id || review.product_id === product.id;

const savedReview = new Set<(productId: number) => void>();

async function standOnList(review: ProductReview, product: SavedItem): Promise<void> {
  await loadSaved();
  const saved = savedAs(product);
  if (saved?.review_id === review.id) return;
  userDetails.getState().increaseCount('countReviews');
  await putOnList({
    listName: 'reviewed',
    item: product,
    review_id: review.id,
    id: saved?.id ?? 0,
    isScan: false,
  });
}

/** The outbox key is the product: a user has one review of it, and a later one replaces the earlier. */
const reviews = createOutbox<WrittenReview, ProductReview>({
  kind: 'reviews',
  async send(written) {
    const { product, fields } = written;
    const data = { ...fields, ...written.answers };
    const known =
      written.review_id ?? savedAs(product)?.review_id ?? (await readOwnReviews()).find(isOf(written))?.id;
    try {
      if (known) return (await updateReview(known, { data })).data.data;
    } catch (error) {
      // Another phone may have deleted the review meanwhile: then a new one is created.
      if (statusOf(error) !== 404) throw error;
    }
    return (await saveNewReview({ data })).data.data;
  },
  findSent: async (written) =>
    (await readOwnReviews())
      .filter(isOf(written))
      .filter((review) =>
        Object.entries(written.answers).every(([key, answer]) => review[key as keyof Answers] === answer),
      ),
  changes: (written, answer) => [
    changeOf<ProductReview[]>(ownReviewsKey, (known) => {
      const before = known.find(isOf(written));
      const { product: _, ...fields } = written.fields;
      const now = new Date().toISOString();
      const shown = {
        id: -1,
        createdAt: now,
        ...before,
        ...fields,
        ...written.answers,
        updatedAt: now,
        ...answer,
      };
      return before ? known.map((review) => (review === before ? shown : review)) : [...known, shown];
    }),
  ],
  refetch: () => [ownReviewsKey, recentReviewsKey],
  onSuccess(review, written) {
    const { product } = written;
    dropReviewDraft(product.id, written.answers);
    const answers = readReviewDraft(product.id);
    // The user has changed answers while the review was being sent: the newer ones are kept.
    if (Object.keys(answers).length > 0) return send({ ...written, review_id: review.id, answers });
    savedReview.forEach((tell) => tell(product.id));
    inBackground(standOnList(review, product), 'A reviewed product is not on its list');
    inBackground(enforceReviews(product.id), 'The reviews were not counted anew');
    return undefined;
  },
  // The draft is kept, so the answers are still there when the product is reviewed again.
  onRefusal: () => showActionError(t(words.refused)),
});

/** Calls back when the server has the review of a product, however often it had to be sent. */
export function useWhenReviewIsSaved(productId: number | undefined, then: () => void): void {
  useEffect(() => {
    const listen = (saved: number) => saved === productId && then();
    savedReview.add(listen);
    return () => void savedReview.delete(listen);
  }, [productId, then]);
}

const keyOf = (productId: number) => `product-${productId}`;

/** Sends a review; the outbox tells the user of failures. */
const send = (written: WrittenReview): void =>
  void reviews.add(written, { key: keyOf(written.product.id) }).catch(() => undefined);

const noAnswers = Object.fromEntries(
  reviewQuestions
    .flatMap(({ key, extra }) => (extra ? [key, extra.key] : [key]))
    .filter((key) => key !== 'productCategory' && key !== 'texturePhoto')
    .map((key) => [key, null]),
);

/** Sends the draft of a review; `review` is the earlier one that it changes, if any. */
export function sendReview(product: SavedItem, review: ProductReview | null): void {
  const { user_strapi_id, skinType, isoCountryCode } = userDetails.getState();
  const fields: ReviewFields = {
    // An earlier review that couldn't be loaded is replaced as a whole: the form didn't show its answers.
    ...(review === null && noAnswers),
    productCategory: review?.productCategory ?? product.super_group,
    user_id: String(user_strapi_id),
    userSkinType: skinType,
    userCountry: isoCountryCode,
    product: product.id,
    product_id: product.id,
  };
  send({ product, answers: readReviewDraft(product.id), fields, review_id: review?.id });
}

/** Whether the user's review of a product is being sent: neither arrived nor refused yet. */
export const useIsReviewUnderway = (productId: number): boolean =>
  reviews.useAll().some(({ key, isRefused }) => key === keyOf(productId) && !isRefused);
