import type { SavedItem } from '@/server-access/endpoints/savedProducts';

import { generateMockData } from './generateMockData';
import { startList } from './listWrites';
import { addProduct, updateProduct } from './productWrites';
import { loadSaved } from './queries';
import { referenceTo } from './referenceTo';
import { cachedLists, cachedProducts } from './savedCache';

interface PutOnList {
  listName: string;
  item: SavedItem;
  review_id: number | null;
  /** The id of the saved product, when the item is saved already. */
  id: number;
  isScan: boolean;
}

/** Puts a product or scan on a list of this name, which is made when it is missing. */
export async function putOnList({ listName, item, review_id, id, isScan }: PutOnList): Promise<void> {
  // The cache must be filled first, or an existing list would be created again and a product would lose its other
  // lists.
  await loadSaved();
  const list =
    cachedLists().find((other) => other.listName === listName) ?? startList({ listName }, null).row;
  const isReview = listName === 'reviewed';
  if (id > 0) {
    const saved = cachedProducts().find((product) => product.id === id);
    const before = saved?.saved_lists ?? [];
    const savedLists = [...before.filter((other) => other.listName !== listName), list];
    const type = isReview ? 'updateProductFromReview' : 'updateProductWithDefaultList';
    await updateProduct(generateMockData({ type, id, before, savedLists, review_id }));
    return;
  }
  await addProduct({
    data: {
      ...(isReview && { didReview: true }),
      saved_lists: list.id,
      ...referenceTo(item),
      // Without a new review none is sent: the product may already have one, which must stay.
      ...(review_id !== null && { review_id }),
    },
    mock: generateMockData({
      type: 'savedProducts',
      item_details: item,
      currentList: list,
      isScan: item.isScan ?? isScan,
      review_id,
    }),
  });
}
