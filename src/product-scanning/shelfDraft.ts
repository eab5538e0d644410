import { changeDraft, readDraft } from '@/platform/storage/drafts';

import type { DetectedShelfProduct } from './photoAnalysis';
import type { ProductMatch } from './searchProducts';

/** What the user has said of a product on the photo. */
export type Decision = ProductMatch | 'missing' | undefined;

interface ShelfDraft {
  /** When the photo was read. */
  at: number;
  results: DetectedShelfProduct[];
  /** By the products' keys, the latest last. */
  decisions: readonly [key: string, decision: Decision][];
}

/** What a photo of the shelf has shown and what was said of it: a page that is loaded anew goes on from there. */
export const shelfDraft = 'shelfPhoto';
const longestBreak = 60 * 60 * 1000;

export function readShelfDraft(): Partial<ShelfDraft> {
  const draft = readDraft<ShelfDraft>(shelfDraft);
  return Date.now() - (draft.at ?? 0) < longestBreak ? draft : {};
}
export const changeShelfDraft = (change: Partial<ShelfDraft>) => changeDraft<ShelfDraft>(shelfDraft, change);
