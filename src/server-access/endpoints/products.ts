import type { CatalogueProduct, ProductDetails } from '@/product-knowledge/catalogueProduct';
import {
  all_mini_descriptions,
  product_catalog_fields,
  product_db_KEYS,
} from '@/product-knowledge/productFields';

import { determineLocale } from '../determineLocale';
import { apiPath, strapiClient } from '../strapiClient';
import type { Answer, Collection, Pagination, Single, Stored } from './answers';

export type SingleProduct = Partial<CatalogueProduct> & {
  id: number;
  product_details?: ProductDetails | null;
};

/** Without `full` the product itself comes as its id alone, for callers that have its catalogue record. */
export const getSingleProduct = (id: number, full = false): Answer<Single<SingleProduct>> =>
  strapiClient.get(apiPath`product-filters/${id}`, {
    // `from_user` says that the data come from a user's submission.
    fields: full ? [...product_catalog_fields, 'from_user'] : ['id'],
    populate: {
      product_details: { fields: [...product_db_KEYS, ...all_mini_descriptions] },
      brand_details: true,
    },
  });

/** One shop's offer of a product. */
export interface AffiliateOffer {
  /** Where the shop sells: a country's code, "EU" or "INT". */
  region?: string | null;
  store_group?: string | null;
  /** The price in the offer's own currency. */
  price?: number | null;
  currency?: string | null;
  /** How much is in the pack. */
  amount?: string | null;
  affiliate_link?: string | null;
}

export const getProductAffiliates = (
  id: number,
): Answer<Single<{ id: number; affiliates?: AffiliateOffer[] | null }>> =>
  strapiClient.get(apiPath`product-filters/${id}`, { populate: { affiliates: true } });

/** An ingredient that filters ultraviolet light: the bands it covers, and the worries it raises. */
export interface UvFilterInfo extends Stored {
  name: string;
  synonym?: string | null;
  physical_or_chemical?: string | null;
  uva?: boolean | null;
  uvb?: boolean | null;
  endocrine_disrupting?: boolean | null;
  environmental?: boolean | null;
  health?: boolean | null;
  pregnant?: boolean | null;
  allergen?: number | null;
}

export const getSunscreenData = (): Answer<Collection<UvFilterInfo>> =>
  strapiClient.get('uv-filters-infos', { sort: { id: 'asc' }, pagination: { limit: -1 } });

/** A consistency of products, such as a mist. */
export interface ConsistencyGuide extends Stored {
  /** The general consistency to which a special one belongs, as searches know it. */
  category: string;
  name: string;
  /** Whether this consistency stands for its whole category. */
  main?: boolean | null;
  /** Examples of products, separated by commas. */
  examples?: string | null;
  image?: { formats?: { thumbnail?: { url: string } } } | null;
}

export const getConsistencyGuide = (language = 'en'): Answer<Collection<ConsistencyGuide>> =>
  strapiClient.get('consistency-guides', {
    locale: determineLocale(language),
    sort: { id: 'asc' },
    populate: 'image',
    pagination: { limit: -1 },
  });

/** An opened product, and the search that led to it. */
export interface ProductSearchLog {
  user_str?: string;
  user_id?: number | null;
  skinType?: string | null;
  country?: string | null;
  searchTerm?: string;
  query?: unknown;
  [field: string]: unknown;
}

export const addProductLog = (log: ProductSearchLog): Answer<unknown> =>
  strapiClient.post('log-product-searches', { data: log });

export interface ProductHistoryEntry extends Stored {
  product?: CatalogueProduct | null;
}

export const getProductHistory = (
  page: number,
  pageSize = 12,
): Answer<{ data: ProductHistoryEntry[]; meta: { total?: number; pagination?: Pagination } }> =>
  strapiClient.get('log-product-searches', {
    populate: { product: { fields: product_catalog_fields } },
    pagination: { page, pageSize },
    fields: ['id', 'createdAt'],
    sort: { createdAt: 'desc' },
  });

export const getClickedProductsCount = (): Answer<number> => strapiClient.get('log-product-searches/countMe');

export const reportMistake = (report: {
  originalData: unknown;
  correction: unknown;
  other?: unknown;
  [flag: string]: unknown;
}): Answer<unknown> => strapiClient.post('user-reported-db-mistakes', { data: report });

export interface Country extends Stored {
  iso: string;
  name: string;
  flagPng?: string;
}

export const getAllCountries = (language = 'en'): Answer<Collection<Country>> =>
  strapiClient.get('country-lists', {
    locale: determineLocale(language),
    sort: { name: 'asc' },
    pagination: { limit: -1 },
  });

/** Finds ingredients by a part of any of their names: packs say "Parfum", people "tea tree" or just "paraben". */
export const searchBoxIngredient = (
  text: string,
  page = 1,
  pageSize = 25,
): Answer<Collection<{ id: number; name: string }>> =>
  strapiClient.get('ingredients', {
    // `$containsi` ignores case: people type small letters, which PostgreSQL tells from capitals.
    filters: { $or: [{ name: { $containsi: text } }, { synonym: { $containsi: text } }] },
    fields: ['name'],
    sort: { id: 'asc' },
    pagination: { page, pageSize },
  });

type IngredientText = string | string[] | null;

/** What is known of an ingredient; most records lack most of it. */
export interface IngredientInfo extends Stored {
  name: string;
  ingredient_class?: string | null;
  /** How much speaks against the ingredient for people who avoid something, such as allergens. */
  customization?: Partial<
    Record<'EU Banned' | 'Pregnant' | 'Allergen' | 'Comedogenic' | 'Vegan' | 'Halal', number>
  > | null;
  /** Facts about a UV filter; the spelling of the keys varies. */
  uv_info?: Record<string, unknown> | null;
  /** Keys of the ingredient's special functions. */
  special_function?: string[] | null;
  halal?: { Description?: string | null } | null;
  vegan?: { Description?: string | null } | null;
  environmental_warning?: IngredientText;
  description?: IngredientText;
  /** The names of the ingredient's functions, separated by ", ". */
  function?: IngredientText;
  opinion?: IngredientText;
  restrictions?: IngredientText;
}

export const getIngredientInfo = (name: string): Answer<Collection<IngredientInfo>> =>
  strapiClient.get('ingredients', { filters: { $and: [{ name: { $eq: name } }] } });
