import { useTranslate } from '@/language/useTranslate';
import { reactedTo } from '@/product-knowledge/productWarning';

import { useGetSavedIngredients, useIsPerfumeReactedTo, useLifestyleMatch } from './selectors';
import { words } from './words';

/** At the end of a sentence, where "Alcohol Denat." brings its own full stop. */
export const listed = (names: readonly string[]) => names.join(', ').replace(/\.$/, '');

/** Names what the user's skin may react to, and what they avoid. */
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
