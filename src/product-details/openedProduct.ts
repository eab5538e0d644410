import { algorithmicGroupOf } from '@/product-knowledge/match/algorithmicGroups';
import type { ProductRecord } from '@/product-knowledge/match/judgeProduct';
import { pictureFields } from '@/product-knowledge/pictureFields';

/**
 * What the opening screen holds: a record of the catalogue ("db"), a barcode's hit, an id to look up, a hit of
 * the search with its details inside, or a scan.
 */
export const openingModes = ['db', 'ean', 'getFull', 'search', 'scan'] as const;
export type OpeningMode = (typeof openingModes)[number];

interface ScanOutput {
  filter_DB?: ProductRecord | null;
  product_DB?: (ProductRecord & { algorithmic_group?: string | null }) | null;
}

/** A product as any screen hands it over: the record of a list, a scan, or an id and nothing else. */
export interface ProductReference extends Omit<ProductRecord, 'id'> {
  /** Notifications write it as text. */
  id?: number | string | null;
  /** A link brought the product: what it says of it may be old. */
  fromDL?: boolean | null;
  output?: ScanOutput | null;
  scanSaved?: boolean | null;
  front_photo?: string | null;
  photo_front?: string | null;
  front_img?: string | null;
}

export interface ProductDetailsParams {
  item: ProductReference;
  mode?: OpeningMode;
  can_edit?: boolean;
  /** Opened from a list of recommendations, of this category. */
  fromTop?: boolean;
  recommended_cat?: string;
  from_onboarding?: boolean;
  /** The photo of a scan's ingredient list. */
  photoUri?: string;
}

/** A product on its own screen. */
export type ShownProduct = ProductRecord & {
  /** The kind by which it is judged; empty when its category is unknown. */
  algorithmicGroup?: string;
  front_photo?: string | null;
  scan_saved?: boolean;
};

export interface OpenedProduct {
  /** Nothing when what was handed over is no id. */
  id: number | undefined;
  mode: OpeningMode;
  source: 'db' | 'search' | 'scan';
  product: ShownProduct;
  photoUri: string | undefined;
  /** The catalogue record is asked for, not its analysis alone. */
  getFull: boolean;
  /** Little more than an id is known: the fetched record takes the place of `product`. */
  saveFull: boolean;
}

/** Ids arrive as numbers, as their digits, and as the search server's keys. */
export function readProductId(id: unknown): number | undefined {
  const digits = String(id).replace(/^product-filter-/, '');
  return /^[1-9]\d{0,14}$/.test(digits) ? Number(digits) : undefined;
}

/** Unlike in lists, a product without a known category isn't judged on its own screen. */
export function detailsGroupOf(sub_group: string | null | undefined): string {
  const group = algorithmicGroupOf(sub_group);
  return group === 'default' ? 'other' : group;
}

const withGroup = (product: ProductRecord): ShownProduct => ({
  ...product,
  algorithmicGroup: detailsGroupOf(product.sub_group),
});

/** The analysis has an id and names of its own: those of the scan hold. */
function readStoredScan(item: ProductReference, id: number | undefined): ShownProduct {
  const analysis = item.output?.product_DB;
  const photo = item.photo_front ?? item.front_photo;
  const picture = item.front_img ?? photo;
  return {
    ...item.output?.filter_DB,
    ...analysis,
    ...item.product_details,
    id,
    name: item.name || analysis?.name,
    brand: item.brand || analysis?.brand,
    front_photo: photo,
    scan_saved: Boolean(item.scanSaved),
    ...pictureFields(picture),
    image_main_link: photo ?? picture,
    algorithmicGroup: analysis?.algorithmic_group ?? 'other',
  };
}

function readProduct(item: ProductReference, id: number | undefined, mode: OpeningMode): ShownProduct {
  const record: ProductRecord = { ...item, id };
  if (mode === 'ean' || mode === 'search') return withGroup({ ...item.product_details, ...record });
  if (mode !== 'scan') return withGroup(record);
  if (!item.isScan) return readStoredScan(item, id);
  return { ...withGroup(record), scan_saved: Boolean(item.scanSaved) };
}

/** A scan lives from what its analysis says; only catalogue products can be looked up by their id. */
const isAnalysed = (item: ProductReference) => Boolean(item.isScan || item.output || item.product_details);

/** The number of a scan of which the address has kept nothing else. */
export function scanToLookUp({ item, mode }: ProductDetailsParams): number | undefined {
  return mode === 'scan' && !isAnalysed(item) ? readProductId(item.id) : undefined;
}

const enoughFields = 5;

/** Reads what a list, a link or a notification hands over; nothing when that leads to no product. */
export function openProduct(params: ProductDetailsParams): OpenedProduct | undefined {
  const { item, photoUri } = params;
  const mode = openingModes.find((known) => known === params.mode) ?? 'db';
  const source = mode === 'scan' || mode === 'search' ? mode : 'db';
  const isScan = source === 'scan';
  const id = readProductId(item.id);
  const isNamed = item.name !== undefined && item.name !== null;
  if (isScan ? !isAnalysed(item) : !isNamed && id === undefined) return undefined;

  const product = readProduct(item, id, mode);
  const getFull = !isScan && (mode === 'getFull' || Boolean(item.fromDL) || !isNamed);
  return {
    id,
    mode,
    source,
    product,
    photoUri: isScan ? photoUri : undefined,
    getFull,
    saveFull: getFull && (!isNamed || Object.keys(product).length < enoughFields),
  };
}
