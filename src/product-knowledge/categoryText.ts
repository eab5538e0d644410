import type { Translate } from './translate';

/** What kind of product it is, "moisturizer (day cream)"; of what nobody has sorted in yet, that it is unknown. */
export function categoryText(category: string | null, sub_category: string | null, t: Translate): string {
  const unknown = t('categories.null');
  const kind = t(`categories.${category}`, { count: 1, defaultValue: unknown });
  const subKind = t(`categories.${sub_category}`, { defaultValue: unknown });
  return [unknown, kind].includes(subKind) ? kind : `${kind} (${subKind})`;
}
