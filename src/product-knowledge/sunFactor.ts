import type { CatalogueProduct } from './catalogueProduct';

/** The sun protection class by its flags; the lowest one set counts. */
export function sunFactor({ tag_spf_15, tag_spf_30, tag_spf_50 }: Partial<CatalogueProduct>) {
  if (tag_spf_15) return 15;
  if (tag_spf_30) return 30;
  return tag_spf_50 ? 50 : null;
}
