import { t } from '@/language/t';
import type { SavedProduct } from '@/server-access/endpoints/savedProducts';
import { statusOf } from '@/server-access/httpClient';
import { createOutbox } from '@/server-access/outbox/createOutbox';
import { refetchAfterChanges } from '@/server-access/pendingChanges';
import { showFailure } from '@/server-access/toasts/showFailure';
import { showActionError } from '@/server-access/toasts/toasts';
import { writeOptimistically } from '@/server-access/useOptimisticWrite';
import { isEqual } from '@/server-access/isEqual';

import { savedProductQueue, sendProduct, showChange } from './productWrites';
import { cachedProducts, savedProductsKey } from './savedCache';
import { productIds } from './temporaryIds';
import { words } from './words';

/** What the user notes about a saved product. */
export type ProductNotes = Pick<
  SavedProduct,
  'opening' | 'expiration' | 'pao' | 'in_use' | 'reminder' | 'reminderId' | 'personal_note'
>;

interface NotedProduct {
  product_id: number;
  notes: ProductNotes;
}

/** The outbox for notes. Each product has one entry, with all notes that the server doesn't have yet. */
const productNotes = createOutbox<NotedProduct, SavedProduct>({
  kind: 'productNotes',
  send: ({ product_id, notes }) => sendProduct(product_id, notes),
  queue: ({ product_id }) => savedProductQueue(product_id),
  changes: ({ product_id, notes }, answer) => showChange(product_id, notes, answer),
  // Refetches products that lack the notes: after a restart, they may have been requested before these were sent.
  refetch({ product_id, notes }) {
    const known = cachedProducts().find(({ id }) => id === product_id);
    return known && isEqual({ ...known, ...notes }, known) ? [] : [savedProductsKey];
  },
  onRefusal(error) {
    // The product may have been deleted on another phone, and the cached list never gets stale by itself.
    refetchAfterChanges(savedProductsKey);
    if (statusOf(error) === 404) showActionError(t(words.gone));
    else showFailure(error);
  },
});

const keyOf = (id: number) => String(id);

/** Notes in the outbox: typed before the app was closed, or refused by the server. */
export const unsentNotes = (id: number): ProductNotes => productNotes.get(keyOf(id))?.content.notes ?? {};

/** Keeps a draft of the notes in the outbox. A product that still has a temporary id can't have one. */
export function keepNotes(id: number, notes: ProductNotes): void {
  if (id < 0) return;
  productNotes.keep({ product_id: id, notes: { ...unsentNotes(id), ...notes } }, { key: keyOf(id) });
}

/** Sends notes about a product, with those that wait in the outbox. The outbox shows an error. */
export async function saveNotes(id: number, notes: ProductNotes): Promise<void> {
  try {
    // The notes about a new product, which still has a temporary id, are shown optimistically until the real
    // id is there.
    const sent = { send: () => productIds.stored(id), changes: () => showChange(id, notes), failure: null };
    const stored = id > 0 ? id : await writeOptimistically(sent, undefined);
    if (Object.keys(notes).length > 0) keepNotes(stored, notes);
    await productNotes.send(keyOf(stored));
  } catch {
    // The user has seen an error already: of the outbox, or because the new product was refused.
  }
}

/** Discards the unsent notes about a product that the user deletes. */
export const dropNotes = (id: number): void => productNotes.discard(keyOf(id));
