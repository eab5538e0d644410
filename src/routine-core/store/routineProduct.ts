import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import type { KnownIngredientsData } from '@/product-knowledge/ingredients/ingredientUsage';
import type { ProductSchedule, TrackingProps } from '@/server-access/endpoints/routines';

/** How a product is applied of which nothing is known; times in milliseconds. */
export const emptyTrackingProps: Readonly<TrackingProps> = Object.freeze({
  duration: 30_000,
  wait_time: 0,
  exclude: false,
});

export const emptyProductSchedule: Readonly<ProductSchedule> = Object.freeze({
  step: null,
  sub_step: null,
  evaluation_step: null,
  am: false,
  pm: false,
  freq: null,
  rotation_products: null,
  weekDays: null,
  interval: null,
  interval_unit: null,
  offset: 0,
  isRotationProduct: false,
  tracking_props: emptyTrackingProps,
});

/** Monday first; the place in the list plus one is the ISO number of the day. */
export const weekDays = ['mon', 'tue', 'wed', 'thu', 'fri', 'sat', 'sun'] as const;
export type WeekDay = (typeof weekDays)[number];

/** A product in its place in a routine: the catalogue's or the scan's fields, and how it is used. */
export interface RoutineProduct extends CatalogueProduct {
  /** The id within the routine, unlike `product_id`; -1 until the server has the product. */
  id: number;
  routine_product_id: number;
  /** The product's id in the catalogue, or that of the scan. */
  product_id: number;
  is_scan: boolean;
  /** The moment from which the schedule counts; absent until the server has the product. */
  created_at?: string;
  schedule: ProductSchedule;
  tracking_props: TrackingProps;
  /** The position from 1; 0 for a product that the routine's order lacks. */
  orderNumber: number;
  specialIngredientsData: KnownIngredientsData;
  image?: string | null;
  /** Whether the product was used today. */
  used?: boolean;
  /** The product that takes turns with this one; only set on products that are shown. */
  rotation_product?: RoutineProduct | null;
}

/** A product that is due in a half of a day. */
export interface DayProductEntry extends Partial<TrackingProps> {
  id: number;
  name?: string | null;
  brand?: string | null;
  image?: string | null;
  product_id: number;
  is_scan: boolean;
  used?: boolean;
  /** Whether the product was used on that date, although the routine no longer asks for it then. */
  hasLeft?: true;
  am: boolean;
  pm: boolean;
  step: string | null;
  sub_step: string | null;
  specialIngredientsData: KnownIngredientsData;
  /** "YYYY-MM-DD" */
  log_date: string;
}

export interface DayLists {
  amList: DayProductEntry[];
  pmList: DayProductEntry[];
}

/** A product of a day to come, as the preview of that day shows it. */
export interface FutureScheduleEntry {
  id: number;
  show: true;
  name?: string | null;
  brand?: string | null;
  image?: string | null;
  am: boolean;
  pm: boolean;
  step: string | null;
  sub_step: string | null;
  log_date: string;
  future_schedule: true;
}
