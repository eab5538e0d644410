import { type ReactNode, useMemo } from 'react';

import type { Translate } from '@/language/t';
import { useTranslate } from '@/language/useTranslate';
import { consistencies_full } from '@/product-knowledge/consistenciesFull';
import { EU_COUNTRIES } from '@/product-knowledge/shopping/countries';
import { emojiMapper } from '@/product-knowledge/emojiMapper';
import { sentenceCase } from '@/language/texts';

import { PickerItemComponent, type PickerItemState } from './PickerItemComponent';

export interface PickerItem {
  value: string;
  /** The option's name, which the picker's search looks through. */
  label: string;
  renderItem: (state: PickerItemState) => ReactNode;
}

interface ItemTexts {
  value: string;
  label: string;
  category?: string;
  emoji?: string;
}

const pickerItem = (texts: ItemTexts): PickerItem => ({
  value: texts.value,
  label: texts.label,
  renderItem: (renderItemProps) => <PickerItemComponent {...texts} renderItemProps={renderItemProps} />,
});

const headingEnd = '_cat';

/** An option with its category. A category heading is shown in the plural, and its emoji is used. */
function simpleItem(t: Translate, prefix: string, value: string, category: string | undefined): ItemTexts {
  const label = t(prefix + value);
  if (category?.includes(headingEnd)) {
    const title = category.replace(headingEnd, '').trim();
    return {
      value,
      label,
      category: sentenceCase(t(prefix + title, { count: 5 })),
      emoji: emojiMapper[title]?.emoji,
    };
  }
  return {
    value,
    label,
    category: category ? sentenceCase(t(prefix + category)) : undefined,
    emoji: emojiMapper[value]?.emoji ?? '',
  };
}

/** Picker options for values; `categories` is parallel to them. Pass stable lists, because the result is memoized. */
export function useGenerateSimplePickerItems(
  values: readonly string[],
  categories?: readonly (string | undefined)[],
  prefix = '',
): PickerItem[] {
  const t = useTranslate();
  return useMemo(
    () => values.map((value, index) => pickerItem(simpleItem(t, prefix, value, categories?.[index]))),
    [values, categories, prefix, t],
  );
}

export interface Country {
  iso: string;
  name: string;
  flagPng?: string | null;
}

export function useGenerateCountryPickerItems(countries: readonly Country[]): PickerItem[] {
  const t = useTranslate();
  return useMemo(
    () =>
      countries.map(({ iso, name, flagPng }) =>
        pickerItem({
          value: iso,
          label: sentenceCase(t(name)),
          category: EU_COUNTRIES.includes(iso) ? 'EU' : undefined,
          emoji: flagPng || undefined,
        }),
      ),
    [countries, t],
  );
}

export function useGenerateConsistencyPickerItems(): PickerItem[] {
  const t = useTranslate();
  return useMemo(
    () =>
      consistencies_full.map(({ value, category, examples, image }) =>
        pickerItem({ value, label: t(category), category: t(examples), emoji: image || undefined }),
      ),
    [t],
  );
}
