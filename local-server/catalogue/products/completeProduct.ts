import type { CatalogueProduct, ProductDetails } from '@/product-knowledge/catalogueProduct';
import { skinTypes } from '@/product-knowledge/skin/skinModel';

import { analyseLabel } from '../analyseIngredients';
import { type Brand, isCrueltyFree } from '../brandTable';
import { seededRandom } from '../seededRandom';
import { createOffers, lowestPrice, type Offer } from './createOffers';

/** A product as stored on the content server, with the ids of related records. */
export interface StoredProduct extends Omit<CatalogueProduct, 'brand_details' | 'product_details'> {
  brand_details: number;
  [field: string]: unknown;
}

export interface CatalogueEntry {
  product: StoredProduct;
  details: ProductDetails;
  /** How well known the product is, from 0 to 1. */
  fame: number;
}

/** The facts about a product without the analysis of its label. */
export interface ProductFacts {
  id: number;
  brand: { id: number; name: string };
  name: string;
  sub_group: string | null | undefined;
  consistency: string | null;
  ingredients: string | readonly string[];
  price: number | null;
  descriptions?: Pick<ProductDetails, 'mini_description_en' | 'mini_description_es' | 'mini_description_de'>;
}

export interface ProductDraft extends ProductFacts {
  brand: Brand;
  price: number;
  size: string;
}

/** The date of the newest invented product; all others are from the two years before. */
export const newestDay = Date.UTC(2025, 10, 28, 9);

/** An invented product with its offers, pictures and popularity. */
export function completeProduct(draft: ProductDraft): CatalogueEntry {
  const { id, brand, name } = draft;
  const random = seededRandom(`product ${brand.name} ${name}`);
  const offers = createOffers(draft, brand, random);
  const fame = random.next() ** 4;
  const { product, details } = readProduct(draft, offers, (use) => `/pictures/products/${id}/${use}.svg`);
  Object.assign(product, {
    tag_cruelty_free: isCrueltyFree(brand),
    verified: random.chance(0.85),
    createdAt: new Date(newestDay - Math.floor(random.next() ** 1.5 * 730) * 86_400_000).toISOString(),
  });
  return { fame, product, details };
}

/** Missing scores are stored as null, because the search reads a missing field as one that wasn't requested. */
const unscored = Object.fromEntries(skinTypes.map((skinType) => [skinType, null]));

/** Derives a product's record from its label, offers and pictures. */
export function readProduct(
  { id, brand, name, price, ...facts }: ProductFacts,
  offers: readonly Offer[],
  picture: (use: 'thumbnail' | 'list' | 'main' | 'hero') => string | null,
): Pick<CatalogueEntry, 'product' | 'details'> {
  const analysis = analyseLabel(
    facts.ingredients,
    facts.sub_group ?? undefined,
    facts.consistency ?? undefined,
  );
  const best = lowestPrice(offers);
  const index = `${brand.name}_${name}`.toLowerCase().replace(/[^\p{Letter}\p{Number}]+/gu, '-');
  return {
    product: {
      ...analysis.product,
      ...(analysis.product.normal === undefined ? unscored : undefined),
      id,
      index,
      name,
      brand: brand.name,
      brand_details: brand.id,
      consistency: facts.consistency,
      // Lists and product pages read different price fields, which should agree.
      price_euro: best ?? price,
      price_euro_affiliates: best,
      ...sunProtection(name, analysis.product),
      image_thumbnail_link: picture('thumbnail'),
      image_list_link: picture('list'),
      image_main_link: picture('main'),
      image_hero_link: picture('hero'),
      from_user: false,
      duplicate: false,
      name_tokens: name.match(/[\p{Letter}\p{Number}+]+/gu) ?? [],
      regions: [...new Set(offers.map(({ region }) => region))],
      stores: offers.map(({ store_group, region }) => `${store_group}_${region}`),
      affiliates: offers,
    },
    details: {
      ...analysis.details,
      ...facts.descriptions,
      id,
      index,
      ingredients: (analysis.details.ingredients ?? []).map(printedName),
      buy_now_link: cheapest(offers)?.affiliate_link ?? null,
      cover_img: picture('hero'),
    },
  };
}

const cheapest = (offers: readonly Offer[]) =>
  offers.find(({ region }) => region === 'EU' || region === 'INT') ?? offers[0];

function sunProtection(name: string, { tag_uv_filter }: Pick<CatalogueProduct, 'tag_uv_filter'>) {
  const printed = /SPF (\d+)/.exec(name)?.[1];
  const spf = printed && tag_uv_filter ? Number(printed) : null;
  return {
    spf,
    tag_spf_15: spf !== null && spf >= 15 && spf < 30,
    tag_spf_30: spf !== null && spf >= 30 && spf < 50,
    tag_spf_50: spf !== null && spf >= 50,
  };
}

/** A name as on real labels, with Latin names and abbreviations in capitals. */
function printedName(name: string): string {
  if (name === 'Water') return 'Aqua (Water)';
  if (name === 'Fragrance') return 'Parfum (Fragrance)';
  return name.replace(/\b(Peg|Ppg|Ci|Edta|Bht|Pca|Hcl|Vp|Pvp|Np|Ap|Eop|Mea|Ns|Ng|As)\b/g, (short) =>
    short.toUpperCase(),
  );
}
