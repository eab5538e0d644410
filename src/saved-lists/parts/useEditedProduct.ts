import { useState } from 'react';

import { useGetSavedProductDetails } from '@/saved-products/queries';
import { keepNotes, saveNotes, unsentNotes, type ProductNotes } from '@/saved-products/saveNotes';
import { useAddProductToDefaultList } from '@/saved-products/useAddProductToDefaultList';

export type ChangeNotes = (notes: ProductNotes) => void;

/**
 * A saved product with what is being changed about it. Only the changes are kept apart, so everything else stays
 * as it is on the server, and one save writes no more than them.
 */
export function useEditedProduct(id: number) {
  const current = useGetSavedProductDetails(id);
  // A product that was deleted on another phone stays on the screen until the editor is closed.
  const [opened] = useState(current);
  const saved = current ?? opened;
  const [changes, setChanges] = useState(() => unsentNotes(id));
  const { opening, expiration } = { ...saved, ...changes };
  const [keepTrack, setKeepTrack] = useState(Boolean(opening || expiration));
  const [switchedOff, setSwitchedOff] = useState<ProductNotes>();
  const shelve = useAddProductToDefaultList('shelf');

  const change: ChangeNotes = (notes) => {
    setChanges((before) => ({ ...before, ...notes }));
    keepNotes(id, notes);
    if (notes.opening || notes.expiration) setKeepTrack(true);
  };

  function switchKeepTrack(isOn: boolean) {
    setKeepTrack(isOn);
    if (!isOn) {
      setSwitchedOff({ opening, expiration });
      return change({ opening: null, expiration: null });
    }
    // Switching the expiry on again brings the dates back.
    if (switchedOff) change(switchedOff);
    const isOnShelf = saved?.saved_lists?.some(({ listName }) => listName === 'shelf');
    if (saved?.product_details && !isOnShelf) shelve(saved.product_details, null, saved.id, saved.isScan);
  }

  const unsaved = (): ProductNotes =>
    Object.fromEntries(
      Object.entries(changes).filter(([name, value]) => value !== saved?.[name as keyof ProductNotes]),
    );

  /**
   * Saves changes before the editor is closed: a reminder is set or cancelled at once, and counts from the
   * current dates.
   */
  const keep: ChangeNotes = (notes) => {
    change(notes);
    void saveNotes(id, { ...unsaved(), ...notes });
  };

  /** Saves the changes. Tells whether the product is different from when the editor was opened. */
  function save(): boolean {
    const notes = unsaved();
    const isChanged = Object.keys(notes).length > 0;
    void saveNotes(id, notes);
    return isChanged || current !== opened;
  }

  return { product: saved && { ...saved, ...changes }, keepTrack, change, keep, switchKeepTrack, save };
}
