import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import type { IngredientStep } from '@/product-knowledge/ingredients/ingredientSteps';
import type { SpecialIngredient } from '@/product-knowledge/ingredients/ingredientUsage';

import { publicationState } from '../publicationState';
import type { QueryValue } from '../queryString';
import { apiPath, strapiClient } from '../strapiClient';
import type { Answer, Collection, Single, Stored } from './answers';
import { nestedProductFields } from './savedProducts';
import { scanFields, type ProductScan } from './scans';

/** How a product is applied; times in milliseconds. */
export interface TrackingProps {
  duration: number;
  wait_time: number;
  exclude?: boolean;
  amount_key?: string;
  advice?: string;
}

export interface ProductSchedule {
  step: string | null;
  sub_step: string | null;
  evaluation_step: string | null;
  am: boolean;
  pm: boolean;
  freq: 'daily' | 'week_day' | 'interval' | 'rotation' | 'need' | '' | null;
  rotation_products: number[] | null;
  weekDays: string[] | null;
  interval: number | null;
  interval_unit: 'day' | 'week' | 'month' | null;
  offset: number | null;
  isRotationProduct: boolean;
  /** The user's local day "YYYY-MM-DD" on which the schedule begins; by default, when the server got the product. */
  first_day?: string;
  tracking_props: TrackingProps;
}

/** A product placed in a routine, as the server keeps it; a scanned one has no `product`. */
export interface StoredRoutineProduct extends Stored {
  routine_id: number;
  product_id: number | null;
  product_scan_id?: number | null;
  is_scan?: boolean | null;
  schedule?: ProductSchedule | null;
  tracking_props?: TrackingProps | null;
  product?: CatalogueProduct | null;
  product_scan?: ProductScan | null;
}

export interface UserRoutine extends Stored {
  user_id: number;
  routineName: string;
  /** The user's local day "YYYY-MM-DD" on which the routine was created. */
  creation_date?: string | null;
  isDefault?: boolean | null;
  /** Ids of the routine's products in the user's order. */
  product_order?: number[] | null;
  routine_order?: unknown[] | null;
  emoji?: string | null;
  routine_goal?: unknown;
  routine_products?: StoredRoutineProduct[];
}

type RoutineFields = Partial<Omit<UserRoutine, keyof Stored | 'routine_products'>>;

/** A routine's product as it is sent to the server: relations are ids. */
type RoutineProductFields = Partial<
  Omit<StoredRoutineProduct, keyof Stored | 'product' | 'product_scan'> & {
    routine: number;
    product: number | null;
    product_scan: number | null;
    user_id: number | null;
  }
>;

/** The user's routines without their products. */
export const getUserRoutines = (): Answer<{ id: number; user_routines?: UserRoutine[] }> =>
  strapiClient.get('users/me', { populate: { user_routines: true } });

export const getUserRoutineById = (id: number | string): Answer<Single<UserRoutine>> =>
  strapiClient.get(apiPath`user-routines/${id}`, {
    populate: {
      routine_products: {
        populate: { product: { fields: nestedProductFields }, product_scan: { fields: scanFields } },
      },
    },
    // Includes drafts, because a scan that was never saved can be part of a routine, too.
    publicationState: 'preview',
  });

/** The products of routines made by a program, which list them without a schedule. */
export const getUserRoutineMigrationProductsById = (
  id: number | string,
): Answer<Single<{ id: number; products?: CatalogueProduct[] }>> =>
  strapiClient.get(apiPath`user-routines/${id}`, {
    populate: { products: { populate: { product: { fields: nestedProductFields } } } },
  });

export const createRoutine = (routine: RoutineFields): Answer<Single<UserRoutine>> =>
  strapiClient.post('user-routines', { data: routine });

export const updateRoutine = (id: number, routine: RoutineFields): Answer<Single<UserRoutine>> =>
  strapiClient.put(apiPath`user-routines/${id}`, { data: routine });

export const deleteRoutine = (id: number): Answer<unknown> =>
  strapiClient.delete(apiPath`user-routines/${id}`);

export const addRoutineProduct = (product: RoutineProductFields): Answer<Single<StoredRoutineProduct>> =>
  strapiClient.post('user-routines-products', { data: product });

export const bulkAddRoutineProducts = (products: RoutineProductFields[]): Answer<unknown> =>
  strapiClient.post('user-routines-products/bulk-create', { data: products });

export const updateRoutineProduct = (
  id: number,
  product: RoutineProductFields,
): Answer<Single<StoredRoutineProduct> | undefined> =>
  strapiClient.put(apiPath`user-routines-products/${id}`, { data: product });

export const deleteRoutineProduct = (id: number): Answer<unknown> =>
  strapiClient.delete(apiPath`user-routines-products/${id}`);

export interface StoredRoutineTemplate extends Stored {
  [field: string]: unknown;
}

/** The templates for new routines, the simplest first. */
export const getRoutineTemplates = (filters: QueryValue = {}): Answer<Collection<StoredRoutineTemplate>> =>
  strapiClient.get('routine-templates', { filters, sort: { id: 'asc' }, pagination: { limit: -1 } });

export const getRoutineTemplatesDescriptions = (
  language: string,
): Answer<Collection<{ id: number; language?: { language: string; content: unknown }[] }>> =>
  strapiClient.get('extra-app-datas', {
    filters: { type: 'routine_template_descriptions' },
    publicationState,
    populate: { language: { filters: { language } } },
  });

/** Removes duplicates before it asks: on a large shelf, Aqua alone would be there a thousand times. */
export const evaluateRoutineIngredients = (steps: readonly IngredientStep[]): Answer<unknown> =>
  strapiClient.post('routine-evaluator-datas/getIngredients', {
    data: [...new Map(steps.map((pair) => [pair.join(), pair])).values()],
  });

/** What is known of the ingredients that need care in a routine. */
export const getRoutineIngredientsDetails = (): Answer<Collection<Stored & SpecialIngredient>> =>
  strapiClient.get('ingredient-data-evaluations', {
    populate: { interactions: true },
    pagination: { limit: -1 },
  });
