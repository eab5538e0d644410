import { useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { userDetails } from '@/account/userDetails';
import { FooterFree } from '@/design-system/page/listFooters';
import { PagedList } from '@/design-system/page/PagedList';
import { View } from '@/design-system/kit/View';
import { ProductSkeleton } from '@/design-system/skeletons/lists';
import { useColumnInset } from '@/platform/device/screen';

import type { SearchHit } from '../queries';
import { useProductSearchTargetConcerns } from '../searchbarHooks';
import type { NewSearch } from '../searchbarStore';
import { useAddLazyLoading } from '../useAddLazyLoading';
import { EmptyProductAnalyze } from './EmptyProductAnalyze';
import { RenderCardList } from '../RenderCardList';
import { useProductResults } from './useProductResults';

interface ProductListProps {
  search: NewSearch;
  /** In a collection, product rows are shorter: they show no concerns. */
  isSearchbarCollection: boolean;
  /** What a tap on a product does; by default the product's page opens. */
  onPressFn?: (item: SearchHit & { fromScroll: true }) => void;
}

const keyOf = ({ _meilisearch_id: id }: SearchHit, index: number) => String(id ?? `product-${index}`);

/** The products that the search finds, page after page. */
export function ProductList({ search, isSearchbarCollection, onPressFn }: ProductListProps) {
  const navigation = useNavigation();
  const inset = useColumnInset();
  const { hits, shownSearch } = useProductResults(search);
  const { skinConcerns } = useProductSearchTargetConcerns();
  const [skinType] = useState(() => userDetails.getState().skinType ?? 'normal');
  const isOpening = useAddLazyLoading(100);

  const press = useCallback(
    (item: SearchHit) => {
      if (onPressFn) {
        onPressFn({ ...item, fromScroll: true });
        navigation.goBack();
      } else {
        navigation.navigate('ExploreStack', {
          screen: 'ProductDetails',
          params: { mode: 'db', item },
        });
      }
    },
    [navigation, onPressFn],
  );
  const renderRow = useCallback(
    (item: SearchHit) => (
      <RenderCardList
        item={item}
        skinType={skinType}
        skinConcerns={skinConcerns}
        isSearchbarCollection={isSearchbarCollection}
        onPressDiscoverySearch={press}
      />
    ),
    [skinType, skinConcerns, isSearchbarCollection, press],
  );

  if (isOpening) {
    return (
      <View style={{ paddingHorizontal: inset }}>
        <ProductSkeleton />
      </View>
    );
  }
  return (
    <PagedList
      // A new key scrolls the list back to the top for the results of another search.
      key={shownSearch}
      query={hits}
      renderRow={renderRow}
      keyOf={keyOf}
      skeleton={<ProductSkeleton />}
      empty={
        <>
          <EmptyProductAnalyze />
          <FooterFree source="products" footerCase="searchZero" />
        </>
      }
      source="products"
      keyboardShouldPersistTaps="handled"
    />
  );
}
