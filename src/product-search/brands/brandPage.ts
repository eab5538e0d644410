import { flagOf } from '@/product-knowledge/shopping/countries';
import type { BrandProfile } from '@/server-access/endpoints/brands';

import type { BrandHit } from './brandFilters';

type KnownBrand = Partial<BrandHit> & { url?: string | null; instagram?: string | null };

const originOf = ({ country, country_code }: KnownBrand) =>
  country ? `${country} ${flagOf(country_code)}`.trim() : null;

const factsOf = (brand: KnownBrand) => ({
  producer: brand.producer || null,
  cruelty_free: brand.cruelty_free || null,
  cruelty_free_certificates: brand.cruelty_free_certificates || null,
  url: brand.url || null,
  instagram: brand.instagram || null,
  logo_link: brand.logo_link || null,
});

/** What a brand's page shows: what the brand says of itself, or as much as the catalogue knows. */
export function brandPageState(item: Partial<BrandHit>, profile?: BrandProfile | null) {
  const own = profile?.db_brand;
  return {
    ...factsOf(own ?? item),
    brand: item.brand ?? '',
    count: item.products || null,
    origin: (own && originOf(own)) ?? originOf(item),
    country_code: (own?.country ? own : item).country_code,
    isVerified: !!own,
    tagline: (own && profile.tagline) || null,
    cover_img: (own && profile.cover_img) || null,
    sections: (own && profile.sections) || [],
  };
}

export type BrandPageState = ReturnType<typeof brandPageState>;

const isText = (value: unknown): value is string => typeof value === 'string';

/** Reads a brand that may come from a notification, and drops fields that the page can't show. */
export function readBrand(item: unknown): Partial<BrandHit> | null {
  if (!item || typeof item !== 'object') return null;
  const fits = ([field, value]: [string, unknown]) =>
    field === 'id' || field === 'products'
      ? typeof value === 'number'
      : field === 'cruelty_free_certificates'
        ? Array.isArray(value) && value.every(isText)
        : isText(value);
  return Object.fromEntries(Object.entries(item).filter(fits));
}
