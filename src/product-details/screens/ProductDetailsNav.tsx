import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useMemo } from 'react';

import { Loaded } from '@/design-system/loading/Loaded';
import { useWalkthroughOnFocus } from '@/tours/useWalkthroughOnFocus';
import { useSetBarVisibility } from '@/platform/navigation-bar/useSetBarVisibility';
import { processProduct } from '@/product-match/currentUserMatch';
import { useAddLazyLoading } from '@/product-search/useAddLazyLoading';

import { type OpenedProduct, openProduct, scanToLookUp } from '../openedProduct';
import { ProductDetailsNavInner } from '../parts/ProductDetailsNavInner';
import { ProductDetailsSkeleton } from '../parts/ProductDetailsSkeleton';
import { UnknownProduct } from '../parts/UnknownProduct';
import { useOwnScan } from '../queries';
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
  // Links and notifications can open the route without parameters, whatever its type says.
  const given = route.params?.item ? route.params : undefined;
  const scanId = given && scanToLookUp(given);
  const scan = useOwnScan(scanId);
  const params = useMemo(
    () => (given && scan.data ? { ...given, item: scan.data } : given),
    [given, scan.data],
  );
  const opened = useMemo(() => params && openProduct(params), [params]);
  const isOpening = useAddLazyLoading();
  useWalkthroughOnFocus('product_results', !isOpening && Boolean(opened));
  useSetBarVisibility();

  useEffect(() => {
    if (!params) navigation.goBack();
  }, [params, navigation]);

  if (!params) return null;
  if (!opened) {
    const unknown = <UnknownProduct />;
    if (scanId === undefined) return unknown;
    return (
      <Loaded size="screen" query={scan} skeleton={<ProductDetailsSkeleton />} empty={unknown}>
        {() => unknown}
      </Loaded>
    );
  }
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
