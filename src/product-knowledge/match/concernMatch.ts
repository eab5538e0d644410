import { algorithmicGroupOf, exclusionCategories, isFaceCare } from './algorithmicGroups';
import type { ProductScores } from '../catalogueProduct';
import { concernsThresholds } from './concernsThresholds';
import { isUnscored } from './isUnscored';
import { scoreValue } from './scoreValue';
import { type ConcernKey, skin_concerns } from '../skin/skinModel';

export interface MatchLists {
  positive_match: ConcernKey[];
  negative_match: ConcernKey[];
  neutral_match: ConcernKey[];
}

export interface ConcernMatch {
  /** Concerns on which the product's group is never judged. */
  exclusion_concerns: readonly string[];
  overall: MatchLists;
  /** How the product does on the user's own concerns. */
  userMatch: MatchLists;
}

export const noMatches = (): MatchLists => ({ positive_match: [], negative_match: [], neutral_match: [] });

interface Judged {
  product: ProductScores | null | undefined;
  userSkinConcerns?: readonly string[] | null;
  /** When given, a concern only counts as served if the product suits this skin type too. */
  userSkinType?: string | null;
}

/** How a product does on each skin concern. */
export function extractMatchedConcernsSingleProduct({
  product,
  userSkinConcerns,
  userSkinType,
}: Judged): ConcernMatch {
  const match: ConcernMatch = { exclusion_concerns: [], overall: noMatches(), userMatch: noMatches() };
  if (!product || Object.keys(product).length === 0) return match;

  const group = algorithmicGroupOf(product.sub_group);
  match.exclusion_concerns = exclusionCategories[group]?.exclusion_concerns ?? [];
  if (!isFaceCare(group) || isUnscored(product)) return match;

  const thresholds = concernsThresholds[group];
  const scores = product as Readonly<Record<string, unknown>>;
  const suitsSkinType =
    !userSkinType ||
    (scoreValue(scores[userSkinType]) ?? -Infinity) >= (thresholds?.skinType?.[userSkinType]?.[1] ?? 0.8);

  for (const concern of skin_concerns) {
    if (match.exclusion_concerns.includes(concern)) continue;
    const [low, high] = thresholds?.skinConcerns[concern] ?? [0, Infinity];
    const value = scoreValue(scores[concern]) ?? -Infinity;
    // Where the threshold is 0, a product that does nothing for the concern would pass for one that addresses it.
    const list =
      value > 0 && value >= high && suitsSkinType
        ? 'positive_match'
        : value >= low
          ? 'neutral_match'
          : 'negative_match';
    match.overall[list].push(concern);
    if (userSkinConcerns?.includes(concern)) match.userMatch[list].push(concern);
  }
  return match;
}
