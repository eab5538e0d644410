import { storage } from '@/platform/storage/storage';
import { readStoredObject, useStoredObject } from '@/platform/storage/storedValues';
import type { ReviewAnswer } from '@/server-access/endpoints/reviews';

export type Answers = Partial<Record<ReviewAnswer | 'overall', number | null>>;

const keyOf = (productId: number) => `reviewDraft/${productId}`;
const nothing: Answers = {};

/** What the user has answered about a product and not sent yet; whoever comes back goes on from there. */
export const useReviewDraft = (productId: number): Answers =>
  useStoredObject<Answers>(keyOf(productId))[0] ?? nothing;

export const readReviewDraft = (productId: number): Answers =>
  readStoredObject<Answers>(keyOf(productId)) ?? nothing;

export const keepInDraft = (productId: number, answer: Answers): unknown =>
  storage.set(keyOf(productId), JSON.stringify({ ...readReviewDraft(productId), ...answer }));

/** The server has these answers; what was answered since they were sent stays. */
export function dropReviewDraft(productId: number, sent: Answers): void {
  if (JSON.stringify(readReviewDraft(productId)) === JSON.stringify(sent)) storage.remove(keyOf(productId));
}
