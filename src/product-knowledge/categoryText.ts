import type { Translate } from './translate';

/** A product's category in words, such as "moisturizer (day cream)", or that it is unknown. */
export function categoryText(category: string | null, sub_category: string | null, t: Translate): string {
  const unknown = t('categories.null');
  const kind = t(`categories.${category}`, { count: 1, defaultValue: unknown });
  const subKind = t(`categories.${sub_category}`, { defaultValue: unknown });
  return [unknown, kind].includes(subKind) ? kind : `${kind} (${subKind})`;
}
