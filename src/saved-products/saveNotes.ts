import { t } from '@/language/t';
import { forSameAccount } from '@/server-access/accountScope';
import type { SavedProduct } from '@/server-access/endpoints/savedProducts';
import { statusOf } from '@/server-access/httpClient';
import { offerToSendAgain, withdrawOffer } from '@/server-access/refusedWrites';
import { showActionError } from '@/server-access/toasts/toasts';

import { updateProduct } from './productWrites';
import { productIds } from './temporaryIds';
import { words } from './words';

/** What its owner notes about a saved product. */
export type ProductNotes = Pick<
  SavedProduct,
  'opening' | 'expiration' | 'pao' | 'in_use' | 'reminder' | 'reminderId' | 'personal_note'
>;

/** What somebody typed would be lost with a refusal: it can be sent again with one press. */
export async function saveNotes(product_id: number, notes: ProductNotes): Promise<void> {
  // Each note by itself: a later write takes the place of just those that it holds.
  const offerOf = (name: string) => `saved product ${productIds.original(product_id)}: ${name}`;
  try {
    await forSameAccount(updateProduct({ product_id, data: notes, mock: notes, failure: null }));
    for (const name of Object.keys(notes)) withdrawOffer(offerOf(name));
  } catch (error) {
    // Deleted on another phone: sending it again would never help.
    if (statusOf(error) === 404) return showActionError(t(words.gone));
    for (const [name, value] of Object.entries(notes)) {
      offerToSendAgain(offerOf(name), () => saveNotes(product_id, { [name]: value }));
    }
  }
}
