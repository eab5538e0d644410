import { useState } from 'react';

import type { SavedProduct } from '@/server-access/endpoints/savedProducts';

import { useUpdateSavedProduct } from '../productWrites';
import { useGetSavedProductDetails } from '../queries';
import { useAddProductToDefaultList } from '../useAddProductToDefaultList';

/** What its owner notes about a saved product. */
export type ProductNotes = Pick<
  SavedProduct,
  'opening' | 'expiration' | 'pao' | 'in_use' | 'reminder' | 'reminderId' | 'personal_note'
>;

export type ChangeNotes = (notes: ProductNotes) => void;

/**
 * A saved product with what is being changed about it. Only the changes are kept apart, so everything else stays
 * as it is on the server, and one save writes no more than them.
 */
export function useEditedProduct(id: number) {
  const current = useGetSavedProductDetails(id);
  // Deleted on another phone it stays on the screen until it is closed.
  const [opened] = useState(current);
  const saved = current ?? opened;
  const [changes, setChanges] = useState<ProductNotes>({});
  const hasDate = Boolean(saved?.opening || saved?.expiration);
  const [keepTrack, setKeepTrack] = useState(hasDate);
  const { mutate: update } = useUpdateSavedProduct();
  const shelve = useAddProductToDefaultList('shelf');

  const change: ChangeNotes = (notes) => {
    setChanges((before) => ({ ...before, ...notes }));
    if (notes.opening || notes.expiration) setKeepTrack(true);
  };

  function switchKeepTrack(isOn: boolean) {
    setKeepTrack(isOn);
    if (!isOn) return change({ opening: null, expiration: null });
    const isOnShelf = saved?.saved_lists?.some(({ listName }) => listName === 'shelf');
    if (saved?.product_details && !isOnShelf) shelve(saved.product_details, null, saved.id, saved.isScan);
  }

  /** Tells whether anything about the product is different from when it was opened. */
  function save(): boolean {
    const data = Object.fromEntries(
      Object.entries(changes).filter(([name, value]) => value !== saved?.[name as keyof ProductNotes]),
    );
    const isChanged = Object.keys(data).length > 0;
    if (isChanged) update({ product_id: id, data, mock: data, isTyped: true });
    return isChanged || current !== opened;
  }

  return { product: saved && { ...saved, ...changes }, keepTrack, change, switchKeepTrack, save };
}
