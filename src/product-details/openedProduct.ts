import { algorithmicGroupOf } from '@/product-knowledge/match/algorithmicGroups';
import type { ProductRecord } from '@/product-knowledge/match/judgeProduct';
import { pictureFields } from '@/product-knowledge/pictureFields';

/**
 * What is known of a product when its screen opens: a catalogue record ("db"), a scanned barcode's product ("ean"),
 * only an id ("getFull"), a search result with details ("search"), or a scanned label ("scan").
 */
export const openingModes = ['db', 'ean', 'getFull', 'search', 'scan'] as const;
export type OpeningMode = (typeof openingModes)[number];

interface ScanOutput {
  filter_DB?: ProductRecord | null;
  product_DB?: (ProductRecord & { algorithmic_group?: string | null }) | null;
}

/** The product that a link or another screen passes to the product screen, at least its id. */
export interface ProductReference extends Omit<ProductRecord, 'id'> {
  /** The product's id, a text in notifications. */
  id?: number | string | null;
  /** Whether the product comes from a link, whose facts about it may be old. */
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
  /** Whether the product was opened from a list of recommendations, in the category `recommended_cat`. */
  fromTop?: boolean;
  recommended_cat?: string;
  from_onboarding?: boolean;
  /** The photo of a scan's ingredient list. */
  photoUri?: string;
}

/** The product as the product screen shows it. */
export type ShownProduct = ProductRecord & {
  /** The group of categories that decides how the product is judged; empty when its category is unknown. */
  algorithmicGroup?: string;
  front_photo?: string | null;
  scan_saved?: boolean;
};

export interface OpenedProduct {
  /** The product's id; undefined if the given one was invalid. */
  id: number | undefined;
  mode: OpeningMode;
  source: 'db' | 'search' | 'scan';
  product: ShownProduct;
  photoUri: string | undefined;
  /** Whether to fetch the catalogue record, and not only the analysis. */
  getFull: boolean;
  /** Whether the fetched record replaces `product`, because little more than an id is known. */
  saveFull: boolean;
}

/** Reads a product's id, which can be a number, a text or a key of the search server such as "product-filter-12". */
export function readProductId(id: unknown): number | undefined {
  const digits = String(id).replace(/^product-filter-/, '');
  return /^[1-9]\d{0,14}$/.test(digits) ? Number(digits) : undefined;
}

/**
 * The group that decides how a product is judged. Without a known category it is "other", which has no score here,
 * unlike in lists.
 */
export function detailsGroupOf(sub_group: string | null | undefined): string {
  const group = algorithmicGroupOf(sub_group);
  return group === 'default' ? 'other' : group;
}

const withGroup = (product: ProductRecord): ShownProduct => ({
  ...product,
  algorithmicGroup: detailsGroupOf(product.sub_group),
});

/** Reads a stored scan. Its analysis has another id and names, which the scan's own replace. */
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

/** Whether a scan comes with its analysis, which can't be looked up by an id as catalogue products can. */
const isAnalysed = (item: ProductReference) => Boolean(item.isScan || item.output || item.product_details);

/** The id of a scan that has to be loaded, because only its id was left in the address. */
export function scanToLookUp({ item, mode }: ProductDetailsParams): number | undefined {
  return mode === 'scan' && !isAnalysed(item) ? readProductId(item.id) : undefined;
}

const enoughFields = 5;

/** Reads the parameters of the product screen, which may come from a link; undefined if they name no product. */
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
