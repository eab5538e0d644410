import { useNavigation } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useEffect, useMemo, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useHeaderSettings } from '@/routing/headerOptions';
import { useUserSkinType } from '@/account/userHooks';
import { Page } from '@/design-system/page/Page';
import { PagedList } from '@/design-system/page/PagedList';
import { StateScreen } from '@/design-system/loading/StateScreen';
import { ProductSkeleton } from '@/design-system/skeletons/lists';
import { defaultListNames } from '@/product-knowledge/defaultListNames';
import { EmptyCustomList } from '@/saved-products/EmptyCustomList';
import { useUpdateSavedProduct } from '@/saved-products/productWrites';
import { useEnsureListExists } from '@/saved-products/queries';

import { AddProductModal } from '../parts/AddProductModal';
import { ListActions } from '../parts/ListActions';
import { ManageListButtons } from '../parts/ManageListButtons';
import { ProductCard } from '../parts/ProductCard';
import { ProductPreviewModal } from '../parts/ProductPreviewModal';
import { useListRows, type ListRow } from '../parts/useListRows';
import type { ListParams, ListsRoutes } from '../routes';
import { words } from '../words';

const noParams: ListParams = {};

/** Room for the two buttons beside the title, so that a long name doesn't run under them. */
const ownListTitle = { paddingHorizontal: 40 };

/** Deletes a product's reminder once it was pressed, so that the user can set another one. */
function useForgetReminder({ listName, fromNotification }: ListParams) {
  const { mutate: update } = useUpdateSavedProduct();
  const product_id = listName === 'shelf' ? Number(fromNotification) : 0;
  useEffect(() => {
    const none = { reminder: null, reminderId: null };
    if (Number.isSafeInteger(product_id) && product_id > 0) update({ product_id, data: none, mock: none });
  }, [product_id, update]);
}

/** One of the user's lists with its products; on the shelf what expires first stands first. */
export function ProductList({
  navigation,
  route,
}: NativeStackScreenProps<ListsRoutes['ProductListsStack'], 'List'>) {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const skinType = useUserSkinType();
  const params = route.params ?? noParams;
  const isNoList = !params.listName && params.list === undefined;
  // After a reload on a screen without an address of its own, this one opens without knowing its list.
  useEffect(() => {
    if (isNoList) navigation.replace('AllLists');
  }, [isNoList, navigation]);
  useEnsureListExists(params.listName);
  useForgetReminder(params);
  const { list, saved, query } = useListRows(params);
  const [opened, setOpened] = useState<number>();

  const name = list?.listName ?? params.listName ?? '';
  const isBuiltIn = defaultListNames.includes(name);
  // No products can be added to these lists: they follow from the user's submissions and reviews.
  const isSubmitted = name === 'submitted';
  const isReviewed = name === 'reviewed';

  const header = useMemo(
    () => ({
      title: isBuiltIn ? t(name) : name,
      headerTitleStyle: isBuiltIn ? undefined : ownListTitle,
      headerRight: () =>
        list && !isBuiltIn ? <ManageListButtons list={list} goBack={navigation.goBack} /> : null,
    }),
    [isBuiltIn, t, name, list, navigation],
  );
  useHeaderSettings(header, navigation);

  const openReview = useCallback(
    ({ product_details: item, review }: ListRow) => {
      const params = { item: item ?? undefined, review_id: review?.id, review_data: review };
      navigate('ProductListsStack', { screen: 'ReviewProduct', params });
    },
    [navigate],
  );
  const renderRow = useCallback(
    (row: ListRow) => (
      <ProductCard
        item={row}
        userSkinType={skinType}
        listName={name}
        itemReviewData={row.review}
        onPress={({ id, item: review }) => {
          if (review) openReview(row);
          else if (!isSubmitted) setOpened(id);
        }}
      />
    ),
    [skinType, name, isSubmitted, openReview],
  );
  return (
    <Page hasList footer={list && !isSubmitted && !isReviewed && <AddProductModal currentList={list} />}>
      <PagedList
        query={query}
        renderRow={renderRow}
        header={!isReviewed && saved.length > 0 && <ListActions listName={name} products={saved} />}
        skeleton={<ProductSkeleton />}
        empty={
          !list && !isBuiltIn ? (
            <StateScreen
              picture="emptyProduct"
              title={t(words.listGone)}
              buttonLabel={t(words.yourLists)}
              onPress={() => navigation.replace('AllLists')}
            />
          ) : (
            <EmptyCustomList
              type={isReviewed ? 'reviewList' : isSubmitted ? 'submittedList' : 'customList'}
            />
          )
        }
      />
      {opened !== undefined && <ProductPreviewModal item={opened} onClose={() => setOpened(undefined)} />}
    </Page>
  );
}
