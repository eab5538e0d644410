import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useMemo } from 'react';

import { useHeaderSettings } from '@/app-shell/navigation/headerOptions';

import { SaveProductElement } from '@/product-cards/SaveProductElement';
import { statusOf } from '@/server-access/httpClient';

import { DetailsRequestContext } from '../detailsRequest';
import type { OpenedProduct, ProductDetailsParams } from '../openedProduct';
import { useEnforceReviews } from '../queries';
import { useStore } from '../resultsContext';
import type { DetailsRoutes } from '../routes';
import { useFetchedProduct } from '../useFetchedProduct';
import { useFreshJudgement } from '../useFreshJudgement';
import { ProductDetails } from './ProductDetails';
import { ProductDetailsSkeleton } from './ProductDetailsSkeleton';
import { ProductFailure } from './ProductFailure';

interface ProductDetailsNavInnerProps extends Pick<ProductDetailsParams, 'fromTop' | 'recommended_cat'> {
  opened: OpenedProduct;
  navigation: NativeStackNavigationProp<DetailsRoutes['ExploreStack'], 'ProductDetails'>;
}

/** Loads what isn't known of the product yet and shows what is. */
export function ProductDetailsNavInner({ opened, navigation, ...origin }: ProductDetailsNavInnerProps) {
  const { id, source, saveFull } = opened;
  const { data, error, isLoading, isRefetching, refetch } = useFetchedProduct(opened, origin);
  const countReviews = useEnforceReviews(id);
  useFreshJudgement();

  const product = useStore((state) => state.product);
  const header = useMemo(() => {
    const title = product.name ?? undefined;
    // A scan is saved by the dialog that asks for its name.
    if (!id || !title || source === 'scan') return { title };
    return { title, headerRight: () => <SaveProductElement product_id={id} product={{ ...product, id }} /> };
  }, [product, id, source]);
  useHeaderSettings(header, navigation);
  const request = useMemo(
    () => ({ isPending: isLoading, hasFailed: !data && Boolean(error), retry: () => void refetch() }),
    [isLoading, data, error, refetch],
  );

  if (saveFull && !data) {
    if (!error) return <ProductDetailsSkeleton />;
    return <ProductFailure onRetry={statusOf(error) === 404 ? undefined : request.retry} />;
  }

  const refresh = async () => {
    void refetch();
    try {
      await countReviews();
    } catch (failure) {
      console.warn('The reviews were not counted anew:', failure);
    }
  };
  return (
    <DetailsRequestContext value={request}>
      <ProductDetails isScan={source === 'scan'} refetch={() => void refresh()} isRefetching={isRefetching} />
    </DetailsRequestContext>
  );
}
