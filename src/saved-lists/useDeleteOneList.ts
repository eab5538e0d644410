import { useMutation } from '@tanstack/react-query';

import { deleteOneList, type SavedList, type SavedProduct } from '@/server-access/endpoints/savedProducts';
import { orGone } from '@/server-access/httpClient';
import { changeOf } from '@/server-access/pendingChanges';
import { writeOptimistically } from '@/server-access/useOptimisticWrite';

import { updateProduct } from './productWrites';
import { loadSaved } from './queries';
import { cachedLists, cachedProducts, savedListsKey, savedProductsKey } from './savedCache';
import { listIds } from './temporaryIds';

/** Products that are on no other list go to the bookmarks: on no list at all nobody would find them. */
async function deleteList(id: number): Promise<void> {
  await loadSaved();
  const others = (all: readonly SavedList[]) => all.filter((list) => !listIds.areSame(list.id, id));
  const bookmarks = others(cachedLists()).filter(({ listName }) => listName === 'bookmarked');
  const isOnlyHere = ({ saved_lists: on }: SavedProduct) => Boolean(on?.length) && others(on!).length === 0;
  const left = cachedProducts().filter(isOnlyHere);
  const withoutList = (product: SavedProduct): SavedProduct =>
    product.saved_lists && others(product.saved_lists).length < product.saved_lists.length
      ? { ...product, saved_lists: isOnlyHere(product) ? bookmarks : others(product.saved_lists) }
      : product;

  await writeOptimistically(
    {
      send: async () => orGone(deleteOneList(await listIds.stored(id))),
      changes: () => [
        changeOf<SavedList[]>(savedListsKey, others),
        changeOf<SavedProduct[]>(savedProductsKey, (all) => all.map(withoutList)),
      ],
      refetch: [savedListsKey],
      thing: () => `saved list ${listIds.original(id)}`,
    },
    undefined,
  );
  const [bookmarked] = bookmarks;
  if (!bookmarked) return;
  const moved = {
    data: { saved_lists: { connect: [bookmarked.id], disconnect: [] } },
    mock: { saved_lists: bookmarks },
  };
  await Promise.allSettled(left.map((product) => updateProduct({ product_id: product.id, ...moved })));
}

export const useDeleteOneList = () => useMutation({ mutationFn: deleteList });
