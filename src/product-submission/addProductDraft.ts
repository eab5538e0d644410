import { inBackground } from '@/platform/crash-reports/inBackground';
import { documents } from '@/platform/files/documents';
import { storage } from '@/platform/storage/storage';
import { readStoredObject } from '@/platform/storage/storedValues';
import { windowId } from '@/platform/windows/windowId';

import { initialProduct, type AddedProduct, type StartOption } from './addedProduct';

export type Step = 'start' | 'matches' | 'product' | 'success';

/** Everything that has been done about one product so far. */
export interface Draft {
  /** Tells this submission from all others, here and on the server. */
  key: string;
  step: Step;
  /** How it began, which decides what the form asks. */
  option: StartOption;
  /** Of the form. */
  pageIndex: number;
  product: AddedProduct;
  /** What was read on the last photo of the back; "" when it shows no list. */
  detectedIngredients: string | null;
  /** A photo shows something that isn't for the skin. */
  notSkincareProduct: boolean;
}

interface StoredDraft extends Draft {
  at: number;
  /** Each window of a browser may be adding another product. */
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

/** The address of a photo that was taken here ends with the page, so the draft has copies of its own. */
const photos = ['photoFront', 'photoBack'] as const;
const pathOf = (key: string, photo: (typeof photos)[number]) => `pictures/addProductDraft-${key}-${photo}`;

/** After a reload only the barcode in the address is known, if there is one. */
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

/** The copies of photos that the product lacks, under the addresses that hold now. */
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
