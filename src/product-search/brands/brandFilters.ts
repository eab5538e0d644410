import type { BrandDetails } from '@/product-knowledge/catalogueProduct';
import { EU_COUNTRIES } from '@/product-knowledge/shopping/countries';

/** A brand as the search server knows it. */
export interface BrandHit extends BrandDetails {
  /** How many products of the catalogue are of this brand. */
  products?: number | null;
}

const from = (...countries: readonly string[]) =>
  `country_code IN [${countries.map((code) => `"${code}"`).join(',')}]`;

/** The filters of a brand search, in the search server's filter language. */
export const brandPresetFilters = {
  verified: 'verified = true',
  crueltyFree: 'cruelty_free = "yes"',
  korean: from('KR'),
  american: from('US', 'CA'),
  european: from(...EU_COUNTRIES),
  japanese: from('JP'),
} as const;

export type BrandFilterKey = keyof typeof brandPresetFilters;

export const brandFilterKeys = Object.keys(brandPresetFilters) as BrandFilterKey[];

type BrandFlags = Record<BrandFilterKey, boolean>;

/** The filters that a brand search opens with; `meilifilter` holds until the user changes any. */
export interface InitialBrandFilters extends Partial<BrandFlags> {
  meilifilter?: BrandFilterKey;
}

/** Reads a brand search's parameters, which may come from a link, and drops what is invalid. */
export function readBrandFilters(params: unknown): InitialBrandFilters {
  const given = (params ?? {}) as Record<string, unknown>;
  const flags = brandFilterKeys.filter((key) => given[key] === true).map((key) => [key, true]);
  const meilifilter = brandFilterKeys.find((key) => key === given.meilifilter);
  return { ...Object.fromEntries(flags), meilifilter };
}

/** The filter expression for all brand filters that are on; empty if none is. */
export const brandFilterExpression = (flags: Partial<BrandFlags>): string =>
  brandFilterKeys
    .filter((key) => flags[key])
    .map((key) => brandPresetFilters[key])
    .join(' AND ');
