import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { readBrandFilters } from '../brands/brandFilters';
import type { SearchRoutes } from '../routes';
import { SearchboxBrands } from '../brands/SearchboxBrands';
import { useOpenBrand } from '../brands/useOpenBrand';

export function BrandSearch({
  navigation,
  route,
}: NativeStackScreenProps<SearchRoutes['HomeStack'], 'BrandSearch'>) {
  return (
    <SearchboxBrands
      showFilters
      initialFilters={readBrandFilters(route.params)}
      goBack={navigation.goBack}
      goTo={useOpenBrand()}
    />
  );
}
