import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { userDetails } from '@/account/userDetails';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { addBrandLog } from '@/server-access/endpoints/brands';

import type { BrandHit } from './brandFilters';

/** Logs that the user looked at a brand; a failed log isn't repeated. */
function logBrand({ id }: BrandHit) {
  const { skinType, user_strapi_id } = userDetails.getState();
  const log = { skinType, user: user_strapi_id, user_id: user_strapi_id, brand_id: id, brand: id };
  inBackground(addBrandLog(log), 'The brand log was not sent');
}

/** Opens a brand's page. */
export function useOpenBrand() {
  const navigation = useNavigation();
  return useCallback(
    (item: BrandHit) => {
      navigation.navigate('HomeStack', { screen: 'BrandProfile', params: { item, fromSearchbar: true } });
      logBrand(item);
    },
    [navigation],
  );
}
