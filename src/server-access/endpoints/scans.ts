import { longPatience } from '@/platform/network/patience';
import type { CatalogueProduct, ProductDetails } from '@/product-knowledge/catalogueProduct';
import { product_catalog_fields } from '@/product-knowledge/productFields';

import { apiPath, strapiClient } from '../strapiClient';
import type { Answer, Collection, Single, Stored } from './answers';

/** A product that the user scanned, with the analysis of its ingredient list. */
export interface ProductScan extends Stored {
  output?: {
    product_DB?: Partial<CatalogueProduct & ProductDetails> & { algorithmic_group?: string | null };
    filter_DB?: Partial<CatalogueProduct>;
  } | null;
  front_photo?: string | null;
  name?: string | null;
  brand?: string | null;
}

export const scanFields = ['id', 'output', 'front_photo', 'name', 'brand'] as const;

/** A scan as the list of scans has it, with the saved product that puts it on the user's lists. */
export interface ListedScan extends ProductScan {
  saved_product?: { id: number } | null;
}

export const getScannedProducts = (page: number, pageSize = 10): Answer<Collection<ListedScan>> =>
  strapiClient.get('product-scans', {
    populate: { saved_product: { fields: ['id'] } },
    fields: [...scanFields, 'publishedAt'],
    sort: { publishedAt: 'desc' },
    pagination: { pageSize, page },
    publicationState: 'live',
  });

/** One of the user's scans, saved or not. */
export const getScan = (id: number): Answer<Single<ListedScan>> =>
  strapiClient.get(apiPath`product-scans/${id}`, {
    populate: { saved_product: { fields: ['id'] } },
    fields: [...scanFields, 'publishedAt'],
    publicationState: 'preview',
  });

/** The scans since a moment, saved or not. Their number is in `meta.total` or, as usual, in `meta.pagination`. */
export const getScannedProductsToday = (
  user_id: number,
  dayStart: string,
): Answer<{ data: Stored[]; meta: { total?: number; pagination?: { total: number } } }> =>
  strapiClient.get('product-scans', {
    filters: { user_id: { $eq: user_id }, log_date: { $gt: dayStart } },
    fields: ['id'],
    pagination: { limit: -1 },
    publicationState: 'preview',
  });

/** Changes a scan. After a refusal, `serverReason` tells why. */
export const updateAnalyzedScan = (id: number, fields: Partial<ProductScan>): Answer<unknown> =>
  strapiClient.put(apiPath`product-scans/${id}`, { data: fields });

export interface PastedIngredients {
  ingredients_text: string;
  sub_group: string;
  consistency: string;
  /** The server's user id as text. */
  user_str?: string;
  /** Whether the text was read from a photo. */
  vision: boolean;
  mode?: string;
  [field: string]: unknown;
}

export const analyzeScanPaste = (ingredients: PastedIngredients): Answer<'timeout' | ProductScan> =>
  strapiClient.post('product-scan/paste', ingredients, longPatience);

/** The photo of a shelf, by its download address and its path in the cloud's file store. */
export const analyzeProductPhoto = (photo: {
  img_url: string;
  gs_url: string;
}): Answer<{ output?: unknown } | undefined> =>
  strapiClient.post('product-bulk-analyses', { data: photo }, longPatience);

export interface SubmittedProduct extends Stored {
  accepted?: boolean | null;
  /** Why the submitted product was refused. */
  message?: string | null;
  add_automatically?: boolean | null;
  name?: string | null;
  brand?: string | null;
  brand_details?: unknown;
  category?: string | null;
  consistency?: string | null;
  country?: string | null;
  db_ean?: unknown;
  ean?: string | null;
  frontPhotoUrl?: string | null;
  ingredients?: string | null;
  language?: string | null;
  price?: number | string | null;
  product_id?: number | null;
  frontPhoto?: { url: string; hash?: string } | null;
  backPhoto?: { url: string; hash?: string } | null;
  product_filter?: CatalogueProduct | null;
  /** The app's own notes: the key of the outbox entry tells whether a submission has arrived. */
  extraInfo?: { key?: string } | null;
}

type Submission = Partial<Omit<SubmittedProduct, keyof Stored>> & { [field: string]: unknown };

export const submitProduct = (submission: Submission): Answer<Single<Stored>> =>
  strapiClient.post('submitted-products', { data: submission });

export const editSubmittedProduct = (id: number, submission: Submission): Answer<unknown> =>
  strapiClient.put(apiPath`submitted-products/${id}`, { data: submission });

/** Links a barcode that led to no product to one of the catalogue. */
export interface EanProductLink {
  user_id: number | null;
  /** The server's record of the barcode; null where there is none. */
  ean_id: number | null;
  ean: string;
  product_details: number;
  [field: string]: unknown;
}

export const submitProductLink = (link: EanProductLink): Answer<unknown> =>
  strapiClient.post('eans/addEanProduct', { data: link });

/** The user's submitted products, the oldest first unless `sort` says otherwise. */
export const getSubmittedProducts = (
  page: number,
  pageSize: number,
  sort?: { id: 'desc' },
): Answer<Collection<SubmittedProduct>> =>
  strapiClient.get('submitted-products/findMine', {
    populate: {
      frontPhoto: { fields: ['url', 'hash'] },
      backPhoto: { fields: ['url', 'hash'] },
      product_filter: { fields: product_catalog_fields },
    },
    fields: [
      'accepted',
      'add_automatically',
      'brand',
      'brand_details',
      'category',
      'consistency',
      'country',
      'createdAt',
      'db_ean',
      'ean',
      'frontPhotoUrl',
      'id',
      'language',
      'ingredients',
      'name',
      'price',
      'product_id',
      'publishedAt',
      'message',
      'extraInfo',
    ],
    pagination: { page, pageSize },
    sort,
    publicationState: 'preview',
  });
