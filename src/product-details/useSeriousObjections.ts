import { useTranslate } from '@/language/useTranslate';
import { reactedTo } from '@/product-knowledge/productWarning';

import { useGetSavedIngredients, useIsPerfumeReactedTo, useLifestyleMatch } from './selectors';
import { words } from './words';

/** Joins names for the end of a sentence; the full stop of "Alcohol Denat." is dropped, or there would be two. */
export const listed = (names: readonly string[]) => names.join(', ').replace(/\.$/, '');

/** A sentence that names the product's ingredients that the user avoids or may react to. */
export function useSeriousObjections(): string {
  const t = useTranslate();
  const { blacklistedIngredients = [] } = useGetSavedIngredients() ?? {};
  const isReactedTo = useIsPerfumeReactedTo();
  const kinds = useLifestyleMatch()
    .broken.filter((choice) => reactedTo.includes(choice) && !(isReactedTo && choice === 'tag_fragrance'))
    .map((choice) => t(choice.replace('tag_', 'slide3.levels.')));
  const avoided = [...kinds, ...blacklistedIngredients];
  return [
    isReactedTo && t(words.perfumed),
    avoided.length > 0 && t(words.avoided, { names: listed(avoided) }),
  ]
    .filter(Boolean)
    .join(' ');
}
