import { useMutation } from '@tanstack/react-query';

import { userDetails } from '@/account/userDetails';
import { onLogout } from '@/server-access/accountScope';
import {
  addANewList,
  editOneList,
  getAllListData,
  type SavedList,
  type SavedProduct,
} from '@/server-access/endpoints/savedProducts';
import { serverReason } from '@/server-access/httpClient';
import { createOutbox } from '@/server-access/outbox/createOutbox';
import { changeOf, refetchAfterChanges } from '@/server-access/pendingChanges';
import { writeOptimistically } from '@/server-access/useOptimisticWrite';
import { showFailure } from '@/server-access/toasts/showFailure';

import { savedListsKey, savedProductsKey } from './savedCache';
import { listIds } from './temporaryIds';
import { transformSavedLists } from './transformSavedProducts';

export interface NewList {
  listName: string;
  emoji?: string;
}

const userId = () => userDetails.getState().user_strapi_id;

async function sendList({ listName, emoji }: NewList): Promise<SavedList> {
  try {
    return (await addANewList({ listName, emoji, user: String(userId()) })).data.data;
  } catch (error) {
    if (serverReason(error) !== 'List name must be unique') throw error;
    // Another phone has created a list of this name: that one is used.
    const lists = transformSavedLists((await getAllListData()).data.user_saved_lists ?? []);
    const twin = lists.find((list) => list.listName === listName);
    if (!twin) throw error;
    return twin;
  }
}

/**
 * Creates a list optimistically. Its temporary id is registered with `listIds`, so products can be put on it at once.
 */
export function startList(list: NewList, failure?: null): { row: SavedList; stored: Promise<SavedList> } {
  const now = new Date().toISOString();
  const row: SavedList = {
    ...list,
    id: listIds.next(),
    createdAt: now,
    updatedAt: now,
    dynamicLink: null,
    owner: null,
    public: true,
    user_id: userId(),
  };
  const stored = writeOptimistically(
    {
      send: sendList,
      changes: (_, answer) => [
        changeOf<SavedList[]>(savedListsKey, (lists) => [...lists, { ...row, ...answer }]),
      ],
      refetch: [savedListsKey],
      failure,
    },
    list,
  );
  listIds.waitFor(row.id, stored);
  return { row, stored };
}

const newLists = createOutbox<NewList, SavedList>({
  kind: 'newLists',
  send: (list) => startList(list, null).stored,
  queue: ({ listName }) => `new list ${listName}`,
  onRefusal: showFailure,
});

/** The typed name waits on the device until the server has it. */
const addList = (list: NewList) => newLists.add(list, { key: list.listName }).catch(() => undefined);
export const useAddNewList = () => useMutation({ mutationFn: addList });

let attempted = new Set<string>();
export const tryMissingListsAgain = () => void (attempted = new Set());
onLogout(tryMissingListsAgain);

/**
 * Creates a built-in list. Once per run and name: after a refusal the list is still missing, and every reader would
 * ask for it again.
 */
export async function createMissingList(listName: string): Promise<void> {
  if (attempted.has(listName)) return;
  attempted.add(listName);
  await startList({ listName }, null).stored.catch((error: unknown) =>
    console.warn(`The list "${listName}" can't be made:`, error),
  );
}

interface ListChange {
  id: number;
  /** Only the changed fields, because another phone may have changed the others. */
  data: Partial<NewList>;
}

function showEdit({ id, data }: ListChange) {
  const edited = (lists: readonly SavedList[]) =>
    lists.map((list) => (listIds.areSame(list.id, id) ? { ...list, ...data } : list));
  return [
    changeOf<SavedList[]>(savedListsKey, edited),
    changeOf<SavedProduct[]>(savedProductsKey, (products) =>
      products.map((product) =>
        product.saved_lists?.some((list) => listIds.areSame(list.id, id))
          ? { ...product, saved_lists: edited(product.saved_lists) }
          : product,
      ),
    ),
  ];
}

/** The queue in which writes to a list are sent one after another. */
export const savedListQueue = (id: number): string => `saved list ${listIds.original(id)}`;

const listEdits = createOutbox<ListChange, unknown>({
  kind: 'listEdits',
  send: ({ id, data }) => editOneList(id, { ...data, user: userId() }),
  changes: showEdit,
  refetch: () => [savedListsKey],
  queue: ({ id }) => savedListQueue(id),
  onRefusal(error) {
    // Fetches the lists again, because another phone may have deleted this one.
    refetchAfterChanges(savedListsKey);
    showFailure(error);
  },
});

async function editList(change: ListChange): Promise<void> {
  try {
    // The change of a new list, which still has a temporary id, is shown optimistically until the real id is there.
    const sent = { send: () => listIds.stored(change.id), changes: () => showEdit(change), failure: null };
    const id = change.id > 0 ? change.id : await writeOptimistically(sent, undefined);
    const key = String(id);
    await listEdits.add({ id, data: { ...listEdits.get(key)?.content.data, ...change.data } }, { key });
  } catch {
    // The user has seen an error already: of the outbox, or because the new list was refused.
  }
}
export const useEditListName = () => useMutation({ mutationFn: editList });
