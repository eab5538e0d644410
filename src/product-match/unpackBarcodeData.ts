import { algorithmicGroupOf, exclusionCategories } from '@/product-knowledge/match/algorithmicGroups';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { pickFields } from '@/product-knowledge/pickFields';
import { skinTypes, type SkinType } from '@/product-knowledge/skin/skinModel';

import type { CardScore, ScoreOf } from './useProductMatch';

/** What the search server knows of a barcode; a product only when the code is linked to one. */
export interface EanSearchHit {
  id: number;
  ean: string;
  name?: string | null;
  brand?: string | null;
  image_list_link?: string | null;
  image_main_link?: string | null;
  main_group?: string | null;
  consistency?: string | null;
  product_details?: CatalogueProduct | null;
}

/** A scanned or found product as its preview shows it. */
export interface BarcodeProductData {
  ean: string | null;
  hasDetails: boolean;
  /** How well the product does for the user's skin type, from 0 to 1. */
  skinTypeScore: number | null;
  efficiency: number | null;
  image: string | null;
  brand: string | null;
  name: string | null;
  id: number | null;
  product_details_ID: number;
  category: string | null;
  super_group?: string | null;
  sub_group?: string | null;
  skinTypes: Partial<Record<SkinType, number | null>> | null;
  /** Scores by skin concern, without the concerns that don't matter for a product of this kind. */
  skinConcerns: Record<string, number> | null;
  /** The product's match with the user. Empty for a barcode's record, which is judged when its product is opened. */
  overAllScore: CardScore | null | Record<string, never>;
}

/**
 * Flattens a catalogue product, or with `isHit` what a barcode led to. Missing fields get a default value, null stays.
 */
export function unpackBarcodeData(
  record: Partial<CatalogueProduct>,
  skinType: string | null | undefined,
  scoreOf: ScoreOf,
): BarcodeProductData;
export function unpackBarcodeData(
  record: EanSearchHit,
  skinType: string | null | undefined,
  isHit: 'isHit',
): BarcodeProductData;
export function unpackBarcodeData(
  record: Partial<CatalogueProduct> | EanSearchHit,
  skinType: string | null | undefined,
  scoreOf: ScoreOf | 'isHit',
): BarcodeProductData {
  const isHit = scoreOf === 'isHit';
  const scored = ((isHit ? record.product_details : record) ?? {}) as Partial<CatalogueProduct>;
  const { ean = null, name = 'Product Name', brand = 'Brand name', id = null } = record as EanSearchHit;
  const { efficiency = null, super_group: category = null, id: product_details_ID = 0 } = scored;
  const image = record.image_list_link;
  const common = {
    ean,
    efficiency,
    image: typeof image === 'string' && image.includes('http') ? image : null,
    name,
    product_details_ID,
    category,
    overAllScore: isHit ? {} : scoreOf(scored),
  };
  if (!product_details_ID) {
    return {
      ...common,
      hasDetails: false,
      brand,
      id,
      skinTypeScore: null,
      skinTypes: null,
      skinConcerns: null,
    };
  }
  const { super_group = 'category', sub_group = 'default', brand: ownBrand = 'Brand name' } = scored;
  return {
    ...common,
    hasDetails: true,
    brand: ownBrand,
    id: product_details_ID,
    super_group,
    sub_group,
    skinTypeScore: scored[skinType as SkinType] ?? null,
    skinTypes: pickFields(scored, skinTypes),
    skinConcerns: concernScores(scored),
  };
}

function concernScores(product: Partial<CatalogueProduct>): Record<string, number> {
  const group = algorithmicGroupOf(product.sub_group ?? '');
  const excluded = exclusionCategories[group]?.exclusion_concerns ?? [];
  const scores = Object.entries(product).filter(
    ([field, score]) => field.includes('concern_') && typeof score === 'number' && !excluded.includes(field),
  );
  return Object.fromEntries(scores) as Record<string, number>;
}
