import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { uvFiltersQuery } from '@/server-access/referenceQueries';

import { MultiPicker } from '../pickers/MultiPicker';
import { useGenerateSimplePickerItems } from '../pickers/pickerItems';
import { useSuncareExplorerFilters, useSuncareExplorerMainIngredients } from '../queries';
import { withSynonyms } from '../filters/sunscreenFilters';

interface SunscreenPickerProps {
  items: readonly string[];
  onChange: (fields: { include_ingredients: string[] }) => void;
}

/** Picks UV filters by name, to find sunscreens that contain them. */
export function SunscreenPicker({ items, onChange }: SunscreenPickerProps) {
  const t = useTranslate();
  const filters = useSuncareExplorerFilters();
  const types = useMemo(
    () => filters.map((filter) => (filter.physical_or_chemical === 'mineral' ? 'mineral' : 'chemical')),
    [filters],
  );
  return (
    <MultiPicker
      items={items}
      title={t('productSearch.sunscreen_ingredients')}
      options={useGenerateSimplePickerItems(useSuncareExplorerMainIngredients(), types)}
      query={useQuery(uvFiltersQuery())}
      hasSearch
      onChange={(chosen) =>
        onChange({ include_ingredients: withSynonyms(filters.filter(({ name }) => chosen.includes(name))) })
      }
    />
  );
}
