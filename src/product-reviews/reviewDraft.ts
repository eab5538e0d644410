import { storage } from '@/platform/storage/storage';
import { readStoredObject, useStoredObject } from '@/platform/storage/storedValues';
import type { ReviewAnswer } from '@/server-access/endpoints/reviews';

export type Answers = Partial<Record<ReviewAnswer | 'overall', number | null>>;

const keyOf = (productId: number) => `reviewDraft/${productId}`;
const nothing: Answers = {};

/** The answers about a product that the user hasn't sent yet, kept for the next visit. */
export const useReviewDraft = (productId: number): Answers =>
  useStoredObject<Answers>(keyOf(productId))[0] ?? nothing;

export const readReviewDraft = (productId: number): Answers =>
  readStoredObject<Answers>(keyOf(productId)) ?? nothing;

export const keepInDraft = (productId: number, answer: Answers): unknown =>
  storage.set(keyOf(productId), JSON.stringify({ ...readReviewDraft(productId), ...answer }));

/** Deletes a draft that has reached the server, unless it was changed since it was sent. */
export function dropReviewDraft(productId: number, sent: Answers): void {
  if (JSON.stringify(readReviewDraft(productId)) === JSON.stringify(sent)) storage.remove(keyOf(productId));
}
