import { useMutation } from '@tanstack/react-query';

import { userDetails } from '@/account/userDetails';
import { deleteOneNotification } from '@/platform/notifications/deleteOneNotification';
import { readStoredObject } from '@/platform/storage/storedValues';
import {
  deleteSavedProduct,
  saveSavedProduct,
  updateSavedProduct,
  type ListChange,
  type SavedProduct,
  type SavedProductChanges,
  type SavedProductFields,
} from '@/server-access/endpoints/savedProducts';
import { orGone, statusOf } from '@/server-access/httpClient';
import { changeOf, refetchAfterChanges } from '@/server-access/pendingChanges';
import { writeOptimistically } from '@/server-access/useOptimisticWrite';

import { reminderKey } from './expiryReminder';
import { cachedLists, cachedProducts, savedListsKey, savedProductsKey } from './savedCache';
import { savedItems } from './savedProductIndex';
import { listIds, productIds } from './temporaryIds';

const changeProducts = (change: (products: SavedProduct[]) => SavedProduct[]) => [
  changeOf<SavedProduct[]>(savedProductsKey, change),
];

const cachedProduct = (id: number) => cachedProducts().find((product) => productIds.areSame(product.id, id));

export function owner() {
  const { user_strapi_id: user } = userDetails.getState();
  return { user, user_id: user, usr: String(user) };
}

/** The real ids of lists, of which new ones still have temporary ids. */
const storedLists = (ids: readonly number[]) => Promise.all(ids.map((id) => listIds.stored(id)));

const storedChange = async ({ connect, disconnect }: ListChange): Promise<ListChange> => ({
  connect: await storedLists(connect),
  disconnect: await storedLists(disconnect),
});

/** Sends a change of a saved product, without touching the cache. */
export async function sendProduct(
  product_id: number,
  { saved_lists, ...data }: SavedProductChanges,
): Promise<SavedProduct> {
  const lists = saved_lists && { saved_lists: await storedChange(saved_lists) };
  const id = await productIds.stored(product_id);
  return (await updateSavedProduct(id, { ...data, ...lists, ...owner() })).data.data;
}

/** A 400 means that one of the lists was deleted on another phone: the list chooser must not offer it again. */
function showListsAnew(error: unknown) {
  if (statusOf(error) === 400) refetchAfterChanges(savedListsKey);
}

export interface ProductUpdate {
  /** The id of the saved product. */
  product_id: number;
  data: SavedProductChanges;
  /** The optimistic change for the cache, which has whole lists in place of their ids. */
  mock?: Partial<SavedProduct>;
}

/** The queue in which writes to a saved product are sent one after another. */
export const savedProductQueue = (id: number): string => `saved product ${productIds.original(id)}`;

/** The optimistic change of a saved product in the cache. `answer` is the server's, once it is there. */
export const showChange = (id: number, change: Partial<SavedProduct> = {}, answer?: SavedProduct) =>
  changeProducts((products) =>
    products.map((product) =>
      productIds.areSame(product.id, id)
        ? { ...product, ...change, id: product.id, updatedAt: answer?.updatedAt ?? product.updatedAt }
        : product,
    ),
  );

export function updateProduct(update: ProductUpdate): Promise<SavedProduct> {
  const isKnown = cachedProduct(update.product_id) !== undefined;
  const queue = savedProductQueue(update.product_id);
  return writeOptimistically(
    {
      send: ({ product_id, data }: ProductUpdate) => sendProduct(product_id, data),
      changes: ({ product_id, mock }, answer) => showChange(product_id, mock, answer),
      refetch: isKnown && update.data.saved_lists === undefined ? [] : [savedProductsKey],
      queue: () => queue,
      // A 404 means that the product was deleted on another phone, and the cached list never gets stale by itself.
      onError: (error) => {
        if (statusOf(error) === 404) refetchAfterChanges(savedProductsKey);
        showListsAnew(error);
      },
    },
    update,
  );
}

interface NewProduct {
  data: SavedProductFields;
  /** The optimistic record of the new product, shown until the server has answered. */
  mock?: SavedProduct;
}

/** Saves a product. One that is saved already gets the new lists besides its old ones: nothing is kept twice. */
export function addProduct({ data, mock }: NewProduct): Promise<SavedProduct> {
  const { product_details, product_scan, saved_lists = [], ...fields } = data;
  const saved = savedItems(cachedProducts(), Boolean(product_scan)).get(product_scan ?? product_details ?? 0);
  if (saved) {
    const before = saved.saved_lists ?? [];
    const connect = [saved_lists].flat().filter((id) => !before.some((list) => list.id === id));
    const known = [...(mock?.saved_lists ?? []), ...cachedLists()];
    const lists = [...before, ...connect.flatMap((id) => known.find((list) => list.id === id) ?? [])];
    return updateProduct({
      product_id: saved.id,
      data: { ...fields, saved_lists: { connect, disconnect: [] } },
      mock: { ...fields, saved_lists: lists },
    });
  }
  const id = productIds.next();
  const added = writeOptimistically(
    {
      send: async (fields: SavedProductFields) => {
        const lists = await storedLists([saved_lists].flat());
        return (await saveSavedProduct({ ...fields, saved_lists: lists, ...owner() })).data.data;
      },
      changes: (_, answer) =>
        changeProducts((products) => (mock ? [...products, { ...mock, id: answer?.id ?? id }] : products)),
      refetch: mock?.isScan ? [savedProductsKey, ['scannedProducts']] : [savedProductsKey],
      onError: showListsAnew,
    },
    data,
  );
  productIds.waitFor(id, added);
  return added;
}

/** Deletes a saved product, and the reminder of its expiry. */
export async function removeProduct(id: number): Promise<void> {
  const product = cachedProduct(id);
  await writeOptimistically(
    {
      send: async () => orGone(deleteSavedProduct(await productIds.stored(id))),
      changes: () =>
        changeProducts((products) => products.filter((other) => !productIds.areSame(other.id, id))),
      refetch: product ? [] : [savedProductsKey],
      queue: () => savedProductQueue(id),
    },
    undefined,
  );
  // The device may know of a reminder that the saved product lacks: its editor was left without saving.
  const key = reminderKey(await productIds.stored(id));
  const reminders = new Set([readStoredObject<{ id?: string }>(key)?.id, product?.reminderId]);
  for (const reminder of reminders) {
    if (!reminder) continue;
    await deleteOneNotification(reminder, key).catch((error: unknown) =>
      console.warn('A reminder stays although its product is gone:', error),
    );
  }
}

export const useAddProductToList = () => useMutation({ mutationFn: addProduct });
export const useUpdateSavedProduct = () => useMutation({ mutationFn: updateProduct });
export const useDeleteProductFomList = () => useMutation({ mutationFn: removeProduct });
