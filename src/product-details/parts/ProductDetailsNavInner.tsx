import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useMemo } from 'react';

import { useHeaderSettings } from '@/routing/headerOptions';
import { Loaded } from '@/design-system/loading/Loaded';
import { useRefresh } from '@/design-system/loading/useRefresh';
import { enforceReviews } from '@/product-reviews/queries';
import { inBackground } from '@/platform/crash-reports/inBackground';

import { DetailsRequestContext } from '../detailsRequest';
import type { OpenedProduct, ProductDetailsParams } from '../openedProduct';
import { useStore } from '../resultsContext';
import type { DetailsRoutes } from '../routes';
import { useFetchedProduct } from '../useFetchedProduct';
import { useFreshJudgement } from '../useFreshJudgement';
import { ActionButtons } from './ActionButtons';
import { BottomSheetIngredients } from './ingredients/BottomSheetIngredients';
import { BottomSheetTabbed } from './BottomSheetTabbed';
import { ProductDetails } from './ProductDetails';
import { ProductDetailsSkeleton } from './ProductDetailsSkeleton';
import { UnknownProduct } from './UnknownProduct';

interface ProductDetailsNavInnerProps extends Pick<
  ProductDetailsParams,
  'fromTop' | 'recommended_cat' | 'can_edit'
> {
  opened: OpenedProduct;
  navigation: NativeStackNavigationProp<DetailsRoutes['ExploreStack'], 'ProductDetails'>;
}

/** Shows the known facts about a product while the others load. */
export function ProductDetailsNavInner({
  opened,
  navigation,
  can_edit,
  ...origin
}: ProductDetailsNavInnerProps) {
  const { id, source, saveFull } = opened;
  const { data, failureReason, error, isEnabled, refetch } = useFetchedProduct(opened, origin);
  useFreshJudgement();

  const title = useStore(({ product }) => product.name ?? undefined);
  useHeaderSettings(
    useMemo(() => ({ title }), [title]),
    navigation,
  );
  const request = useMemo(
    // A disabled query never has data, so null stands in for "nothing to wait for".
    () => ({ data: isEnabled ? data : (data ?? null), failureReason, error, refetch }),
    [isEnabled, data, failureReason, error, refetch],
  );
  const refresh = useRefresh({
    failureReason,
    refetch: () => {
      if (id !== undefined && source !== 'scan')
        inBackground(enforceReviews(id), 'The reviews were not counted anew');
      return refetch();
    },
  });

  const details = (
    <DetailsRequestContext value={request}>
      <ProductDetails isScan={source === 'scan'} refresh={refresh} />
      <ActionButtons source={source} can_edit={can_edit} />
      <BottomSheetTabbed />
      <BottomSheetIngredients />
    </DetailsRequestContext>
  );
  if (!saveFull) return details;
  return (
    <Loaded size="screen" query={request} skeleton={<ProductDetailsSkeleton />} empty={<UnknownProduct />}>
      {() => details}
    </Loaded>
  );
}
