import { readEntry, writeEntry } from '@/platform/storage/windowEntries';

import type { DetectedShelfProduct } from './photoAnalysis';
import type { ProductMatch } from './searchProducts';

/** What the user has said of a product on the photo. */
export type Decision = ProductMatch | 'missing' | undefined;

interface ShelfDraft {
  results: DetectedShelfProduct[];
  /** By the products' keys, the latest last. */
  decisions: readonly [key: string, decision: Decision][];
}

/** What a photo of the shelf has shown and what was said of it: a page that is loaded anew goes on from there. */
export const shelfDraft = 'shelfPhoto';

export const readShelfDraft = () => readEntry<Partial<ShelfDraft>>(shelfDraft) ?? {};
export const changeShelfDraft = (change: Partial<ShelfDraft>) =>
  writeEntry(shelfDraft, { ...readShelfDraft(), ...change });
