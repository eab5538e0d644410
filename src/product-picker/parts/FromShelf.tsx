import { useCallback } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Page } from '@/design-system/page/Page';
import { PagedList } from '@/design-system/page/PagedList';
import { Text } from '@/design-system/kit/Text';
import { ProductSkeleton } from '@/design-system/skeletons/lists';
import { ProductCardHorizontalNew } from '@/product-cards/ProductCardHorizontalNew';
import { unpackSimpleData } from '@/product-match/unpackSimpleData';
import { useMatchScore } from '@/product-match/useProductMatch';
import { nameOfList } from '@/saved-products/nameOfList';
import { useGetSavedProducts } from '@/saved-products/queries';
import { savedProductIndex } from '@/saved-products/savedProductIndex';
import type { SavedItem, SavedProduct } from '@/server-access/endpoints/savedProducts';

interface FromShelfProps {
  listName: string;
  addProduct: (product: SavedItem) => void;
}

/** The products and scans of one of the user's lists, to choose from. */
export function FromShelf({ listName, addProduct }: FromShelfProps) {
  const t = useTranslate();
  const products = useGetSavedProducts();
  const scoreOf = useMatchScore();
  const renderRow = useCallback(
    ({ product_details: product }: SavedProduct) => (
      <ProductCardHorizontalNew
        {...unpackSimpleData(product, scoreOf)}
        disableMargin
        onPress={() => product && addProduct(product)}
      />
    ),
    [addProduct, scoreOf],
  );
  return (
    <Page hasList>
      <PagedList
        query={{
          ...products,
          data: products.data && (savedProductIndex(products.data).lists[listName] ?? []),
        }}
        renderRow={renderRow}
        skeleton={<ProductSkeleton />}
        header={
          <Text
            type="text50M"
            color="$textPrimary"
            center
            padding="lg"
            numberOfLines={1}
            capitalize
            heading={1}
          >
            {nameOfList(listName, t)}
          </Text>
        }
        empty={
          <Text italic center color="$textNeutral">
            {t('noProducts')}
          </Text>
        }
      />
    </Page>
  );
}
