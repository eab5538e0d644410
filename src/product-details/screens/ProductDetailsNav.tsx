import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useMemo } from 'react';

import { useWalkthroughOnFocus } from '@/onboarding-quiz/useWalkthroughOnFocus';
import { useSetBarVisibility } from '@/platform/navigation-bar/useSetBarVisibility';
import { processProduct } from '@/product-knowledge/currentUserMatch';
import { useAddLazyLoading } from '@/product-search/useAddLazyLoading';

import { type OpenedProduct, openProduct } from '../openedProduct';
import { ProductDetailsNavInner } from '../parts/ProductDetailsNavInner';
import { UnknownProduct } from '../parts/UnknownProduct';
import { Provider } from '../resultsContext';
import { resultsStore } from '../resultsStore';
import type { DetailsRoutes } from '../routes';

type ProductDetailsNavProps = NativeStackScreenProps<DetailsRoutes['ExploreStack'], 'ProductDetails'>;

function createResults(opened: OpenedProduct, from_onboarding = false) {
  const { id, mode, product, photoUri } = opened;
  const { product_details: _details, brand_details, ...shown } = product;
  const judged = processProduct({
    product: shown,
    strapi_id: id,
    product_id: id,
    source: mode,
    photoUri,
    scan_saved: Boolean(product.scan_saved),
    from_onboarding,
  });
  return resultsStore({ ...judged, brand_details: brand_details ?? null });
}

/** One product, opened from a list, a scan, a link or a notification. */
export function ProductDetailsNav({ navigation, route }: ProductDetailsNavProps) {
  // A route that was called by name alone has no parameters, whatever its type says.
  const params = route.params?.item ? route.params : undefined;
  const opened = useMemo(() => params && openProduct(params), [params]);
  const isOpening = useAddLazyLoading();
  useWalkthroughOnFocus('product_results', !isOpening && Boolean(opened));
  useSetBarVisibility();

  useEffect(() => {
    if (!params) navigation.goBack();
  }, [params, navigation]);

  if (!params) return null;
  if (!opened) return <UnknownProduct />;
  return (
    <Provider
      key={`${opened.mode} ${opened.id}`}
      createStore={() => createResults(opened, params.from_onboarding)}
    >
      <ProductDetailsNavInner
        opened={opened}
        navigation={navigation}
        can_edit={params.can_edit}
        fromTop={params.fromTop}
        recommended_cat={params.recommended_cat}
      />
    </Provider>
  );
}
