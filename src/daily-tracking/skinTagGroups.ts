import { skinTrackingDimensions, type TagCategory } from './skinTrackingDimensions';

/** The tone of a rating: it decides which tags stand first. */
export type RatingTone = TagCategory;

export interface SkinTag {
  id: string;
  category: TagCategory;
}

export interface SkinTagGroup {
  dimensionKey: string;
  dimensionLabel: string;
  isRelevant: boolean;
  tags: SkinTag[];
}

const orders: Readonly<Record<RatingTone, readonly TagCategory[]>> = {
  negative: ['negative', 'neutral', 'positive'],
  neutral: ['neutral', 'positive', 'negative'],
  positive: ['positive', 'neutral', 'negative'],
};

export function ratingTone(rating: number | null | undefined): RatingTone {
  if (!rating || rating === 3 || rating === 4) return 'neutral';
  return rating < 3 ? 'negative' : 'positive';
}

/** The tags for a rating, grouped by side of the skin; those for the user's concerns and skin type stand apart. */
export function processAndGroupTags(userKeys: readonly string[] | null | undefined, tone: RatingTone) {
  const groups = skinTrackingDimensions.map((dimension): SkinTagGroup => ({
    dimensionKey: dimension.tracking_dimension_key,
    dimensionLabel: dimension.tracking_dimension,
    isRelevant: dimension.relevant_concerns.some((key) => userKeys?.includes(key)),
    tags: orders[tone].flatMap((category) => dimension.tags[category].map((id) => ({ id, category }))),
  }));
  return {
    relevantGroups: groups.filter(({ isRelevant }) => isRelevant),
    otherGroups: groups.filter(({ isRelevant }) => !isRelevant),
  };
}
