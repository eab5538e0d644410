import { readEntry, writeEntry } from '@/platform/storage/windowEntries';

import type { DetectedShelfProduct } from './photoAnalysis';
import type { ProductMatch } from './searchProducts';

/** The user's decision about a product on the photo. */
export type Decision = ProductMatch | 'missing' | undefined;

interface ShelfDraft {
  results: DetectedShelfProduct[];
  /** The decisions by the products' keys, the latest last. */
  decisions: readonly [key: string, decision: Decision][];
}

/**
 * The storage key of what a photo of the shelf shows and what the user has decided, so that a reloaded page
 * continues there.
 */
export const shelfDraft = 'shelfPhoto';

export const readShelfDraft = () => readEntry<Partial<ShelfDraft>>(shelfDraft) ?? {};
export const changeShelfDraft = (change: Partial<ShelfDraft>) =>
  writeEntry(shelfDraft, { ...readShelfDraft(), ...change });
