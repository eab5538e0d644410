import { flagOf } from '@/product-knowledge/shopping/countries';
import { emojiMapper } from '@/product-knowledge/emojiMapper';
import type { AffiliateOffer } from '@/server-access/endpoints/products';

/** Sorts offers from the user's country first; otherwise the server's order is kept. */
export function ownCountryFirst(
  offers: readonly AffiliateOffer[],
  countryCode: string | null | undefined,
): AffiliateOffer[] {
  const isOwn = ({ region }: AffiliateOffer) => Boolean(countryCode) && region === countryCode;
  return [...offers.filter(isOwn), ...offers.filter((offer) => !isOwn(offer))];
}

const wideRegions: Record<string, string | undefined> = {
  INT: emojiMapper.international?.emoji,
  EU: emojiMapper.eu?.emoji,
};

/** The emoji of an offer's region: a flag or a globe; undefined if it has neither. */
export const regionMark = (region: string | null | undefined) => wideRegions[region ?? ''] ?? flagOf(region);
