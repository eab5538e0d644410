import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { useUserSkinType } from '@/account/userHooks';
import { formatDateToFull } from '@/language/dates';
import { useTranslate } from '@/language/useTranslate';
import { Page } from '@/design-system/page/Page';
import { PagedList } from '@/design-system/page/PagedList';
import { TextBold } from '@/design-system/texts/TextBold';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { ProductSkeleton } from '@/design-system/skeletons/lists';
import { ProductCardHorizontalNew } from '@/product-cards/ProductCardHorizontalNew';
import type { CatalogueProduct } from '@/product-knowledge/catalogueProduct';
import { RenderCardList } from '@/product-search/RenderCardList';
import type { ProductHistoryEntry } from '@/server-access/endpoints/products';

import { useGetSearchHistory } from '../histories';
import { words } from '../words';

const noConcerns: string[] = [];

function GoneProduct({ createdAt }: ProductHistoryEntry) {
  const t = useTranslate();
  return (
    <ProductCardHorizontalNew
      disableMargin
      name={t(words.productGone)}
      overAllScore={null}
      generateIconRow={
        <Text type="text100L">
          {t('productSearch.searchHistoryOn', { date: createdAt ? formatDateToFull(createdAt) : '–' })}
        </Text>
      }
    />
  );
}

/** The products that the user has looked at, the last one first. */
export function ProductSearchHistory() {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const skinType = useUserSkinType() ?? undefined;
  const { data, ...visits } = useGetSearchHistory();
  const open = useCallback(
    (item: CatalogueProduct) =>
      navigate('ExploreStack', { screen: 'ProductDetails', params: { mode: 'getFull', item } }),
    [navigate],
  );
  const renderRow = useCallback(
    (visit: ProductHistoryEntry) =>
      visit.product ? (
        <RenderCardList
          item={visit.product}
          skinType={skinType}
          skinConcerns={noConcerns}
          searchDate={visit.createdAt}
          onPressDiscoverySearch={open}
        />
      ) : (
        <GoneProduct {...visit} />
      ),
    [skinType, open],
  );
  const search = () =>
    navigate('HomeStack', { screen: 'Searchbar', params: { addPopularBrands: true, autoFocus: true } });
  return (
    <Page hasList>
      <PagedList
        query={{ ...visits, data: data?.rows }}
        renderRow={renderRow}
        header={
          <View centerH paddingH="pagePad" paddingV="lg">
            <TextBold
              text={t('productSearch.searchHistoryTotal', { count: data?.total, total: data?.total ?? '🔃' })}
            />
          </View>
        }
        skeleton={<ProductSkeleton />}
        source="products"
        empty={
          <StateScreen
            picture="emptyProducts"
            title={t('footers.products.searchZero')}
            buttonLabel={t('homeShortcuts.search')}
            onPress={search}
          />
        }
        keyboardShouldPersistTaps="handled"
      />
    </Page>
  );
}
