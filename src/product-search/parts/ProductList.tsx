import { useNavigation } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { useCallback, useState } from 'react';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { userDetails } from '@/app-shell/user/userDetails';
import { EmptySpace } from '@/design-system/components/EmptySpace';
import { _renderFooterLogicSearch } from '@/design-system/components/listFooters';
import { Spinner } from '@/design-system/components/Spinner';
import { Button } from '@/design-system/kit/Button';
import { PullToRefresh } from '@/design-system/kit/PullToRefresh';
import { View } from '@/design-system/kit/View';
import { ProductSkeleton } from '@/design-system/skeletons/lists';
import { useColumnInset } from '@/platform/device/screen';

import type { SearchHit } from '../queries';
import { useProductSearchTargetConcerns } from '../searchbarHooks';
import { useAddLazyLoading } from '../useAddLazyLoading';
import { EmptyProductAnalyze } from './EmptyProductAnalyze';
import { RenderCardList } from './RenderCardList';
import { SearchFailure } from './SearchFailure';
import { useProductResults } from './useProductResults';

interface ProductListProps {
  /** A collection's rows tell less: no concerns. */
  isSearchbarCollection: boolean;
  /** Takes the tapped product over; without it the product opens. */
  onPressFn?: (item: SearchHit & { fromScroll: true }) => void;
}

const keyOf = ({ _meilisearch_id: id }: SearchHit, index: number) => String(id ?? `product-${index}`);

/** The products that the search finds, page after page. */
export function ProductList({ isSearchbarCollection, onPressFn }: ProductListProps) {
  const t = useTranslate();
  const navigation = useNavigation();
  const inset = useColumnInset();
  const results = useProductResults();
  const { skinConcerns } = useProductSearchTargetConcerns();
  const [skinType] = useState(() => userDetails.getState().skinType ?? 'normal');
  const [isRefreshing, setRefreshing] = useState(false);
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
  const renderItem = useCallback(
    ({ item }: { item: SearchHit }) => (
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
  const refresh = async () => {
    setRefreshing(true);
    await results.refresh();
    setRefreshing(false);
  };

  const { hits, isLoading } = results;
  if (isOpening) {
    return (
      <View style={{ paddingHorizontal: inset }}>
        <ProductSkeleton />
      </View>
    );
  }
  if (results.hasFailed) return <SearchFailure onRetry={results.retry} />;
  return (
    <PullToRefresh isRefreshing={isRefreshing} onRefresh={() => void refresh()}>
      {(refreshControl) => (
        <View flex aria-busy={isLoading}>
          <View flex style={{ opacity: results.isOutdated ? 0.5 : 1 }}>
            <FlashList
              // A new search begins at its top.
              key={results.shownSearch}
              data={hits}
              contentContainerStyle={{ paddingHorizontal: inset }}
              renderItem={renderItem}
              keyExtractor={keyOf}
              refreshControl={refreshControl}
              keyboardShouldPersistTaps="handled"
              onEndReached={results.loadMore}
              onEndReachedThreshold={0.5}
              ListHeaderComponent={hits.length === 0 && !isLoading ? <EmptyProductAnalyze /> : undefined}
              ListEmptyComponent={isLoading ? <ProductSkeleton /> : undefined}
              ListFooterComponent={
                <>
                  {results.hasNextPageFailed ? (
                    <Button ghost icon="refresh" label={t('tryAgain')} onPress={results.retry} />
                  ) : (
                    _renderFooterLogicSearch({ isLoading, size: hits.length, source: 'products' })
                  )}
                  <EmptySpace useSafeArea />
                </>
              }
            />
          </View>
          {results.isSlow && (
            <View fill center pointerEvents="none">
              <Spinner size="large" />
            </View>
          )}
        </View>
      )}
    </PullToRefresh>
  );
}
