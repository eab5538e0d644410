import type { Translate } from '@/language/t';

/** How the skin was described, in the user's language; empty when nobody did. */
export const getSkinTagsText = (
  ratings: readonly { skin_tags?: readonly string[] | null }[],
  translate: Translate,
): string =>
  ratings
    .flatMap(({ skin_tags }) => skin_tags ?? [])
    .map((tag) => translate(`routines.skinRating.skin_tags.${tag}`))
    .join(', ');
