import { missingLink } from '@/platform/pictures/missingLink';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { pickFields } from '@/product-knowledge/pickFields';
import { sunFactor } from '@/product-knowledge/sunFactor';

type Scores = Readonly<Record<string, number | null>>;

const byScore = ([, one]: [string, number | null], [, other]: [string, number | null]) =>
  (other ?? 0) - (one ?? 0);

/** A product as a card with everything on it shows it. */
export function unpackFullData(product: Partial<CatalogueProduct>, skinType: string | null | undefined) {
  const scores = product as Scores;
  const {
    efficiency = null,
    base_score = null,
    image_main_link,
    brand,
    name = 'Product Name',
    id: product_details_ID = 0,
    super_group: category = 'category',
    price_euro_affiliates: priceEuro = null,
  } = product;
  const { [skinType ?? '']: skinTypeScore = null } = scores;
  const skinTypes = pickFields(product, ['oily', 'normal', 'combination', 'dry']) as Scores;
  const fieldsWith = (part: string) => Object.entries(scores).filter(([field]) => field.includes(part));
  return {
    skinConditions: Object.fromEntries(fieldsWith('condition_')),
    skinTypeScore,
    skinTypesTop: Object.entries(skinTypes).sort(byScore),
    efficiency,
    base_score,
    // Scans carry a path on the phone here, which other devices can't show.
    image: image_main_link?.includes('https://') ? image_main_link : missingLink,
    brand: brand || 'Brand name',
    name,
    product_details_ID,
    category,
    skinTypes,
    skinConcerns: fieldsWith('concern_').sort(byScore),
    priceEuro,
    spf: sunFactor(product),
  };
}
