import type { BrandDetails } from '@/product-knowledge/catalogueProduct';
import { EU_COUNTRIES } from '@/product-knowledge/shopping/countries';

/** A brand as the search server knows it. */
export interface BrandHit extends BrandDetails {
  /** How many products of the catalogue are of this brand. */
  products?: number | null;
}

const from = (...countries: readonly string[]) =>
  `country_code IN [${countries.map((code) => `"${code}"`).join(',')}]`;

/** What the brands can be narrowed to, each in the search server's filter language. */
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

/** What a brand search begins with: filters that are on, or one that holds until the first of them changes. */
export interface InitialBrandFilters extends Partial<BrandFlags> {
  meilifilter?: BrandFilterKey;
}

/** The parameters may come from a link. */
export function readBrandFilters(params: unknown): InitialBrandFilters {
  const given = (params ?? {}) as Record<string, unknown>;
  const flags = brandFilterKeys.filter((key) => given[key] === true).map((key) => [key, true]);
  const meilifilter = brandFilterKeys.find((key) => key === given.meilifilter);
  return { ...Object.fromEntries(flags), meilifilter };
}

/** All that is switched on at once; the empty text restricts nothing. */
export const brandFilterExpression = (flags: Partial<BrandFlags>): string =>
  brandFilterKeys
    .filter((key) => flags[key])
    .map((key) => brandPresetFilters[key])
    .join(' AND ');
