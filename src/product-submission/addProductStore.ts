import { createStore, type StoreApi } from 'zustand';

import { inBackground } from '@/platform/crash-reports/inBackground';
import { randomId } from '@/platform/random/randomId';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { processBulkPhoto, legible } from '@/product-scanning/photoAnalysis';

import {
  initialProduct,
  readProduct,
  type AddedProduct,
  type AddProductParams,
  type StartOption,
} from './addedProduct';
import { dropDraft, findPhotos, keepDraft, keepPhotos, readDraft, type Draft } from './addProductDraft';
import { dropUnsent, sendLink, sendProduct } from './submissionWrites';

export type Side = 'front' | 'back';

export interface AddProductState extends Draft {
  /** Whether a photo is being read. */
  loading: boolean;
  setProduct(change: Partial<AddedProduct>): void;
  setFlow(change: Partial<Pick<Draft, 'step' | 'pageIndex'>>): void;
  /** Begins a submission, with nothing but what the screen was opened with. */
  begin(option: StartOption): void;
  /** Discards the submission, and starts with an empty one. */
  productReset(): void;
  /**
   * Reads a photo. Resolves with whether that worked, or undefined when the user has begun something else meanwhile.
   */
  processPhotoAnalysis(photo: string, side: Side): Promise<boolean | undefined>;
  /** Goes on from this page of the form, unless another one is shown by now. */
  leavePage(page: number): void;
  submitProductToDB(): void;
  /** Links the barcode to a product that the catalogue has already. */
  uploadProductLink(product: CatalogueProduct): void;
}

export type AddProductStore = StoreApi<AddProductState>;

/** Keeps a draft for a reload while the screen is open, and deletes it when the user leaves. */
export function keepWhileOpen(store: AddProductStore): () => void {
  const { key, product, setProduct } = store.getState();
  inBackground(findPhotos(key, product).then(setProduct), 'The photos of the draft are not to be had');
  keepPhotos(key, product);
  keepDraft(store.getState());
  const stop = store.subscribe((state) => state.step !== 'success' && keepDraft(state));
  return () => {
    stop();
    dropDraft(store.getState().key);
  };
}

/** The state of one screen on which a product is added. */
export function addProductStore(params?: AddProductParams): AddProductStore {
  const given = readProduct(params);
  const fresh = {
    step: 'start',
    option: 'barcode',
    pageIndex: 0,
    detectedIngredients: null,
    notSkincareProduct: false,
    loading: false,
  } as const;

  /** Counts photos and restarts, so that the result for an earlier photo can be dropped as outdated. */
  let latest = 0;

  return createStore<AddProductState>()((set, get) => ({
    ...fresh,
    key: randomId(),
    product: given,
    step: given.ean ? 'matches' : 'start',
    ...readDraft(given),

    setProduct: (change) => set(({ product }) => ({ product: { ...product, ...change } })),
    setFlow: set,
    leavePage: (page) => set(({ pageIndex }) => (pageIndex === page ? { pageIndex: page + 1 } : {})),
    begin(option) {
      latest += 1;
      set({ ...fresh, option, product: given });
    },
    productReset() {
      latest += 1;
      dropUnsent(get().key);
      dropDraft(get().key);
      set({ ...fresh, key: randomId(), product: initialProduct });
    },

    async processPhotoAnalysis(photo, side) {
      const own = (latest += 1);
      const before = get().product;
      set({ loading: true });
      try {
        const [seen] = await processBulkPhoto(photo);
        if (own !== latest) return undefined;
        const { key, product, notSkincareProduct } = get();
        // A name or brand that the user has typed while the photo was being read isn't replaced.
        const name = product.name === before.name && legible(seen?.name);
        const brand = product.brand === before.brand && legible(seen?.brand);
        const read =
          side === 'front'
            ? {
                photoFront: photo,
                ...(name && { name }),
                ...(brand && { brand, brand_details: null }),
              }
            : { photoBack: photo };
        keepPhotos(key, read);
        set({
          product: { ...product, ...read },
          ...(side === 'back' && { detectedIngredients: seen?.ingredient_list ?? '' }),
          notSkincareProduct: notSkincareProduct || seen?.is_skincare_product === false,
        });
        return true;
      } catch {
        return own === latest ? false : undefined;
      } finally {
        if (own === latest) set({ loading: false });
      }
    },

    submitProductToDB: () => sendProduct(get()),
    uploadProductLink(productDetails) {
      const { key, product } = get();
      if (product.ean) sendLink(key, product, productDetails);
      // Without a barcode there is nothing to link, and the catalogue has the product already.
      else get().setProduct({ productDetails });
    },
  }));
}
