import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import type { Translate } from '@/language/t';
import { useTranslate } from '@/language/useTranslate';
import { useContentLanguage } from '@/account/userHooks';
import type { PickerItem } from '@/design-system/fields/pickerSelection';
import { algorithmic_groups_ordered } from '@/product-knowledge/match/algorithmicGroups';
import { emojiMapper } from '@/product-knowledge/emojiMapper';
import { storeModeMainCategories } from '@/product-knowledge/productCategories';
import { PickerItemComponent } from '@/product-search/pickers/PickerItemComponent';
import { together } from '@/server-access/reading';
import { consistenciesQuery } from '@/server-access/referenceQueries';

import { consistencyOptions } from './consistencyOptions';

interface Option {
  value: string;
  label: string;
  /** An emoji, or the address of a picture. */
  picture?: string;
  examples?: string;
}

const pickerItem = ({ value, label, picture, examples }: Option): PickerItem<string> => ({
  value,
  label,
  renderItem: (state) => (
    <PickerItemComponent
      value={value}
      label={label}
      category={examples}
      emoji={picture}
      renderItemProps={state}
    />
  ),
});

function categoryItem(category: string, t: Translate) {
  const name = t(`categories.${category}`, { count: 1 });
  const label = name.charAt(0).toUpperCase() + name.slice(1).toLowerCase();
  return pickerItem({ value: category, label, picture: emojiMapper[category]?.emoji });
}

function useCategoryItems(categories: readonly string[]) {
  const t = useTranslate();
  return useMemo(() => categories.map((category) => categoryItem(category, t)), [categories, t]);
}

/** The kinds of products that an analysis tells apart. */
export const useRenderAlgorithmicGroups = () => useCategoryItems(algorithmic_groups_ordered);

/** A short list of product kinds, which is enough for a quick look. */
export const useRenderAlgorithmicGroupsShort = () => useCategoryItems(storeModeMainCategories);

/** The guide to consistencies in the user's language. */
export const useGetCompleteConsistencyGuide = () => useQuery(consistenciesQuery(useContentLanguage()));

const noItems: readonly PickerItem<string>[] = [];

/** The consistencies to choose from, such as cream; no items until the guide is loaded. */
export function useRenderConsistency() {
  const t = useTranslate();
  const isEnglish = useContentLanguage() === 'en';
  const guide = useGetCompleteConsistencyGuide();
  // The server expects English names, whatever the app's language.
  const english = useQuery({ ...consistenciesQuery('en'), enabled: !isEnglish });
  const names = isEnglish ? guide : english;
  const items = useMemo(
    () =>
      guide.data &&
      names.data &&
      consistencyOptions(guide.data, names.data).map(({ consistency, value, examples, picture }) =>
        pickerItem({
          value,
          label: t(`categories.consistencies.${consistency}`, { count: 1 }),
          picture,
          examples: t('eg') + examples,
        }),
      ),
    [guide.data, names.data, t],
  );
  return { items: items ?? noItems, query: together(guide, names) };
}
