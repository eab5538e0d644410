import { inBackground } from '@/platform/crash-reports/inBackground';
import { documents } from '@/platform/files/documents';
import { storage } from '@/platform/storage/storage';
import { readStoredObject } from '@/platform/storage/storedValues';
import { windowId } from '@/platform/windows/windowId';

import { initialProduct, type AddedProduct, type StartOption } from './addedProduct';

export type Step = 'start' | 'matches' | 'product' | 'success';

/** The unfinished submission of a product. */
export interface Draft {
  /** The submission's unique key, on the device and on the server. */
  key: string;
  step: Step;
  /** Whether the submission began with a barcode or a photo, which decides what the form asks. */
  option: StartOption;
  /** The current page of the form. */
  pageIndex: number;
  product: AddedProduct;
  /** The ingredient list on the last photo of the back; "" when the photo shows none. */
  detectedIngredients: string | null;
  /** Whether a photo shows something that isn't a skincare product. */
  notSkincareProduct: boolean;
}

interface StoredDraft extends Draft {
  at: number;
  /** The id of the browser window: each may be adding another product. */
  window: string;
}

const prefix = 'addProductDraft/';
const longestBreak = 60 * 60 * 1000;

const allDrafts = () =>
  storage
    .getAllKeys()
    .filter((name) => name.startsWith(prefix))
    .map((name) => readStoredObject<StoredDraft>(name))
    .filter((draft) => draft !== undefined);

export const isOnline = (photo: string | null) => !!photo?.startsWith('http');

/** The fields with photos. The draft has copies of these, because a photo's address is invalid after a reload. */
const photos = ['photoFront', 'photoBack'] as const;
const pathOf = (key: string, photo: (typeof photos)[number]) => `pictures/addProductDraft-${key}-${photo}`;

/**
 * Whether a draft is about the product that the screen is opened for. After a reload the address has only its
 * barcode, if any.
 */
const isSameProduct = (given: AddedProduct, { product }: Draft) =>
  given.ean
    ? given.ean === product.ean && (given.id ?? product.id) === product.id
    : Object.values(given).every((value) => value === null);

/** A draft from before a reload, or from before Android ended the app behind its camera. */
export function readDraft(given: AddedProduct): Draft | undefined {
  for (const { at, key } of allDrafts()) if (Date.now() - at > longestBreak) dropDraft(key);
  const draft = allDrafts().find(({ window }) => window === windowId);
  if (!draft) return undefined;
  if (!isSameProduct(given, draft)) {
    dropDraft(draft.key);
    return undefined;
  }
  const product = { ...initialProduct, ...draft.product };
  for (const photo of photos) if (!isOnline(product[photo])) product[photo] = null;
  return { ...draft, product };
}

/** The draft's copies of photos that the product lacks after a reload, with addresses that are valid now. */
export async function findPhotos(key: string, product: AddedProduct): Promise<Partial<AddedProduct>> {
  const missing = photos.filter((photo) => !product[photo]);
  const found = missing.map(async (photo) => [photo, await documents.addressOf(pathOf(key, photo))] as const);
  return Object.fromEntries((await Promise.all(found)).filter(([, address]) => address));
}

export function keepPhotos(key: string, product: Partial<AddedProduct>): void {
  for (const photo of photos) {
    const address = product[photo];
    if (!address || isOnline(address)) continue;
    inBackground(documents.copy(address, pathOf(key, photo)), 'A photo is kept for this run only');
  }
}

export function keepDraft(draft: Draft): void {
  const { key, step, option, pageIndex, product, detectedIngredients, notSkincareProduct } = draft;
  const kept = { key, step, option, pageIndex, product, detectedIngredients, notSkincareProduct };
  const stored: StoredDraft = { ...kept, at: Date.now(), window: windowId };
  storage.set(prefix + key, JSON.stringify(stored));
}

export function dropDraft(key: string): void {
  storage.remove(prefix + key);
  const removals = photos.map((photo) => documents.remove(pathOf(key, photo)));
  inBackground(Promise.all(removals), 'A copy of a photo stays on the device');
}
