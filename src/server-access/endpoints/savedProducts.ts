import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { product_catalog_fields_tags, productDetailsFields } from '@/product-knowledge/productFields';

import { apiPath, strapiClient } from '../strapiClient';
import type { QueryValue } from '../queryString';
import type { Answer, Collection, Single, Stored } from './answers';
import { scanFields, type ProductScan } from './scans';

/** The fields of products inside the user's own records. */
export const nestedProductFields = [...productDetailsFields, ...product_catalog_fields_tags];

export interface SavedList extends Stored {
  listName: string;
  emoji?: string | null;
  user_id?: number | null;
  dynamicLink?: string | null;
  owner?: null;
  public?: boolean | null;
}

/** What a saved product shows: a product of the catalogue, or a scan in the form of one. */
export type SavedItem = CatalogueProduct & {
  isScan?: boolean | null;
  scanSaved?: boolean | null;
  saved_id?: number;
};

/** One product on the user's lists, from the catalogue or scanned; stored once however many lists hold it. */
export interface SavedProduct extends Stored {
  product_details?: SavedItem | null;
  product_scan?: ProductScan | null;
  saved_lists?: SavedList[] | null;
  review_id?: number | null;
  didReview?: boolean | null;
  in_use?: boolean | null;
  opening?: string | null;
  expiration?: string | null;
  pao?: number | string | null;
  personal_note?: string | null;
  personal_rating?: number | null;
  /** When to remind the user of the product's expiry, in milliseconds since the epoch. */
  reminder?: number | null;
  reminderId?: string | null;
  usage?: unknown;
  used_before?: boolean | null;
  /** Whether the product is a scan, and a saved one; set by the app when it reads the record. */
  isScan?: boolean;
  scanSaved?: boolean;
  /** The product's id, only in rows that the server doesn't have yet. */
  product_id?: number;
}

/** Ids to put a product on and to take it off. Other windows may have chosen lists that this one doesn't know of. */
export interface ListChange {
  connect: number[];
  disconnect: number[];
}

/** How a saved product is written: its relations as ids, and whose it is. */
export type SavedProductFields = Partial<
  Omit<
    SavedProduct,
    keyof Stored | 'product_details' | 'product_scan' | 'saved_lists' | 'isScan' | 'scanSaved'
  >
> & {
  product_details?: number | null;
  product_scan?: number | null;
  saved_lists?: number[] | number;
  user?: number | null;
  user_id?: number | null;
  usr?: string;
};

export type SavedProductChanges = Omit<SavedProductFields, 'saved_lists'> & { saved_lists?: ListChange };

type ListFields = Partial<SavedList> & { user?: string | number | null };

export const getAllListData = (): Answer<{ id: number; user_saved_lists?: SavedList[] }> =>
  strapiClient.get('users/me', { populate: 'user_saved_lists' });

export const getUserLists = (page: number): Answer<Collection<SavedList>> =>
  strapiClient.get('user-saved-lists', { sort: { id: 'asc' }, pagination: { page, pageSize: 250 } });

export const addANewList = (list: ListFields): Answer<Single<SavedList>> =>
  strapiClient.post('user-saved-lists', { data: list });

export const editOneList = (id: number, list: ListFields): Answer<Single<SavedList>> =>
  strapiClient.put(apiPath`user-saved-lists/${id}`, { data: list });

export const deleteOneList = (id: number): Answer<unknown> =>
  strapiClient.delete(apiPath`user-saved-lists/${id}`);

/** The page size: the server refuses larger answers, because other requests would have to wait for them. */
const savedAtOnce = 300;

const getSavedAfter = (last?: number): Answer<{ id: number; user_saved_products?: SavedProduct[] }> =>
  strapiClient.get('users/me', {
    populate: {
      user_saved_products: {
        populate: {
          product_details: { fields: nestedProductFields },
          product_scan: { fields: scanFields },
          saved_lists: { fields: ['listName', 'createdAt'] },
        },
        filters: { id: { $gt: last } },
        sort: { id: 'asc' },
        limit: savedAtOnce,
      },
    },
  });

/** All saved products of the user, the oldest first. */
export async function getSavedProducts(): Promise<SavedProduct[]> {
  const all: SavedProduct[] = [];
  for (;;) {
    const { user_saved_products: found = [] } = (await getSavedAfter(all.at(-1)?.id)).data;
    all.push(...found);
    if (found.length < savedAtOnce) return all;
  }
}

export const saveSavedProduct = (product: SavedProductFields): Answer<Single<SavedProduct>> =>
  strapiClient.post('user-saved-products', { data: product });

export const bulkAddSavedProducts = (products: SavedProductFields[]): Answer<unknown> =>
  strapiClient.post('user-saved-products/bulk-create', { data: products });

export const updateSavedProduct = (id: number, product: SavedProductChanges): Answer<Single<SavedProduct>> =>
  strapiClient.put(apiPath`user-saved-products/${id}`, { data: product });

export const deleteSavedProduct = (id: number): Answer<unknown> =>
  strapiClient.delete(apiPath`user-saved-products/${id}`);

/** `deleteMe` is a filter over the saved products, such as { id: { $in: [1, 2] } }. */
export const deleteSavedProductBulk = (deleteMe: QueryValue): Answer<unknown> =>
  strapiClient.post('user-saved-products/bulkDelete', { data: { deleteMe } });

export interface StoreModeSession extends Stored {
  /** The title of the session, in which products were compared in a shop. */
  session: string;
  log_date?: string | null;
  products?: CatalogueProduct[];
  scans?: ProductScan[];
}

export const sessionsAtOnce = 20;

/** The latest sessions, the last one first; with `before`, only those before the session with this id. */
export const getRecentStoreModeSessions = (
  before?: number,
): Answer<{ id: number; log_store_modes?: StoreModeSession[] }> =>
  strapiClient.get('users/me', {
    populate: {
      log_store_modes: {
        populate: {
          products: { populate: { product_details: true } },
          scans: { fields: ['brand', 'name', 'output', 'front_photo', 'publishedAt'] },
        },
        filters: { session: { $notNull: true }, id: { $lt: before } },
        sort: { id: 'desc' },
        limit: sessionsAtOnce,
      },
    },
    fields: ['id'],
  });
