import { useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';

import { useCountries } from '../queries';
import { type ListPickerProps, MultiPicker } from './MultiPicker';
import { type Country, useGenerateCountryPickerItems } from './pickerItems';

const firstCountries = ['US', 'ES', 'PL', 'DE', 'PT', 'BR', 'IT', 'FR', 'GB', 'IN'];

/** Countries with many users first; both parts keep the server's order by name. */
function inPickerOrder(countries: readonly Country[] = []): Country[] {
  const isFirst = ({ iso }: Country) => firstCountries.includes(iso);
  return [...countries.filter(isFirst), ...countries.filter((country) => !isFirst(country))];
}

export function CountryPicker(props: ListPickerProps) {
  const t = useTranslate();
  const countries = useCountries();
  const options = useGenerateCountryPickerItems(
    useMemo(() => inPickerOrder(countries.data), [countries.data]),
  );
  return (
    <MultiPicker
      {...props}
      title={t('productSearch.regions')}
      options={options}
      hasSearch
      query={countries}
    />
  );
}
