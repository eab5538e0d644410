import { useState } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { ActionBar } from '@/design-system/page/ActionBar';
import { Page } from '@/design-system/page/Page';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Button } from '@/design-system/kit/Button';
import { Icon } from '@/design-system/kit/Icon';
import { Image } from '@/design-system/kit/Image';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { ProductCardHorizontalNew } from '@/product-cards/ProductCardHorizontalNew';
import { unpackSimpleData } from '@/product-match/unpackSimpleData';
import { useMatchScore } from '@/product-match/useProductMatch';
import { SearchboxProductSimple } from '@/product-search/SearchboxProductSimple';
import { useGetSavedProductsFromOneList } from '@/saved-products/queries';
import type { SavedItem } from '@/server-access/endpoints/savedProducts';

const mostSuggestions = 4;

/** Products in a random order, which stays the same while the screen is open. */
function useShuffled(products: readonly SavedItem[]): SavedItem[] {
  const [seed] = useState(Math.random);
  const placeOf = ({ id }: SavedItem) => (id * seed * 997) % 1;
  return [...products].sort((one, other) => placeOf(one) - placeOf(other));
}

interface EmptyProductProps {
  /** Why the chosen product can't be reviewed. */
  reason?: string;
  reviewedIds: readonly number[];
  onChoose: (product: SavedItem) => void;
}

/** The choice of a product to review: those on the shelf are offered, all others can be searched for. */
export function EmptyProduct({ reason, reviewedIds, onChoose }: EmptyProductProps) {
  const t = useTranslate();
  const search = useDisclose();
  const scoreOf = useMatchScore();
  const { productData: shelf = [] } = useGetSavedProductsFromOneList('shelf');
  const unreviewed = (shelf ?? []).flatMap(({ product_details: product, isScan }) =>
    product && !isScan && !reviewedIds.includes(product.id) ? [product] : [],
  );
  const suggestions = useShuffled(unreviewed).slice(0, mostSuggestions);
  const choose = (product: SavedItem) => {
    search.onClose();
    onChoose(product);
  };
  return (
    <Page
      footer={
        <ActionBar>
          <View flex gap="md">
            <Button
              size="large"
              fullWidth
              icon="search"
              label={t('reviewScreen.searchReview')}
              aria-haspopup="dialog"
              onPress={search.onOpen}
            />
            <View row gap="md" paddingH="md">
              <Icon name="alert_question" size={18} color="$iconGeneral" />
              <Text flex type="text90R" color="$textNeutralHeavy">
                {t('reviewScreen.noScans')}
              </Text>
            </View>
          </View>
        </ActionBar>
      }
    >
      {reason && (
        <Text type="text70M" center color="$textDanger" marginH="pagePad" role="alert">
          {reason}
        </Text>
      )}
      {suggestions.length > 0 ? (
        <View gap="lg" marginH="pagePad">
          <Text type="text50M" color="$textPrimary" center heading={1}>
            {t('reviewScreen.reviewThis')}
          </Text>
          <View gap="md">
            {suggestions.map((product) => (
              <ProductCardHorizontalNew
                key={product.id}
                disableMargin
                {...unpackSimpleData(product, scoreOf)}
                onPress={() => choose(product)}
              />
            ))}
          </View>
        </View>
      ) : (
        <Image picture="emptyProducts" selfCenter marginT="2xl" style={{ width: 200, height: 200 }} />
      )}
      <SimpleModalFullScreen
        isOpen={search.isOpen}
        onClose={search.onClose}
        header={t('reviewScreen.searchReview')}
        hasPage
      >
        <SearchboxProductSimple onPressFn={choose} />
      </SimpleModalFullScreen>
    </Page>
  );
}
