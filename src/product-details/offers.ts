import { flagOf } from '@/product-knowledge/shopping/countries';
import { emojiMapper } from '@/product-knowledge/emojiMapper';
import type { AffiliateOffer } from '@/server-access/endpoints/products';

/** The user's own offers before all others; both parts keep the server's order. */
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

/** A flag, or a globe; nothing for a region that has neither. */
export const regionMark = (region: string | null | undefined) => wideRegions[region ?? ''] ?? flagOf(region);
