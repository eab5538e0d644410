import { useCallback, useMemo, useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useUserSkinType } from '@/account/userHooks';
import { Page } from '@/design-system/page/Page';
import { PagedList } from '@/design-system/page/PagedList';
import { TextField } from '@/design-system/fields/TextField';
import { View } from '@/design-system/kit/View';
import { ProductSkeleton } from '@/design-system/skeletons/lists';
import type { SavedProduct } from '@/server-access/endpoints/savedProducts';
import { useDebounce } from '@/platform/clock/useDebounce';
import { EmptyCustomList } from '@/saved-products/EmptyCustomList';
import { useGetSavedProducts } from '@/saved-products/queries';

import { ProductCard } from '../parts/ProductCard';
import { ProductPreviewModal } from '../parts/ProductPreviewModal';

const typingPause = 150;

/** The product's name and brand in small letters, by which it is found. */
const wordsOf = ({ product_details: product }: SavedProduct) =>
  [product?.name, product?.brand].flatMap((word) => word?.toLowerCase() ?? []);

/** Everything the user has saved, found by name or brand. */
export function SearchProductList() {
  const t = useTranslate();
  const skinType = useUserSkinType();
  const products = useGetSavedProducts();
  const [typed, setTyped] = useState('');
  const [opened, setOpened] = useState<number>();

  const words = useMemo(
    () => products.data?.map((product) => ({ product, words: wordsOf(product) })),
    [products.data],
  );
  // Debounce: typing must not wait for the list.
  const wanted = useDebounce(typed.toLowerCase(), typingPause);
  const found = useMemo(
    () => words?.flatMap((entry) => (entry.words.some((word) => word.includes(wanted)) ? entry.product : [])),
    [words, wanted],
  );

  const renderRow = useCallback(
    (product: SavedProduct) => (
      <ProductCard item={product} userSkinType={skinType} onPress={({ id }) => setOpened(id)} />
    ),
    [skinType],
  );
  const refetch = async () => {
    await products.refetch();
    setTyped('');
  };
  const close = (isChanged: boolean) => {
    setOpened(undefined);
    if (isChanged) setTyped('');
  };
  return (
    <Page
      hasList
      header={
        <View paddingH="pagePad" paddingB="md">
          <TextField
            hasClearButton
            autoCorrect={false}
            bg="$backgroundDefaultLight"
            placeholder={t('searchPlaceholder')}
            value={typed}
            onChangeText={setTyped}
          />
        </View>
      }
    >
      <PagedList
        // A new key for each search scrolls the list back to its top.
        key={wanted}
        query={{ ...products, data: found, refetch }}
        renderRow={renderRow}
        skeleton={<ProductSkeleton />}
        empty={<EmptyCustomList type="searchList" />}
        keyboardShouldPersistTaps="handled"
      />
      {opened !== undefined && <ProductPreviewModal item={opened} onClose={close} />}
    </Page>
  );
}
