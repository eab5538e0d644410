import { memo, useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { ProductCardHorizontalNew } from '@/product-cards/ProductCardHorizontalNew';
import { categoryText } from '@/product-knowledge/categoryText';
import { unpackData } from '@/product-match/unpackData';
import { useMatchScore } from '@/product-match/useProductMatch';
import { useSavedProduct } from '@/saved-products/queries';
import { formatDateToFull } from '@/language/dates';

import type { SearchHit } from './queries';
import { EmojiBadge } from './parts/EmojiBadge';

export interface RenderCardListProps {
  item: SearchHit;
  skinType: string | undefined;
  /** Concerns whose scores the card shows. */
  skinConcerns: readonly string[];
  onPressDiscoverySearch: (item: SearchHit) => void;
  brand?: string;
  /** When the user last looked at the product. */
  searchDate?: string;
  isSearchbarCollection?: boolean;
}

/** A product as a row of search results, with how well it does for the concerns that the search is about. */
export const RenderCardList = memo(function RenderCardList({
  item,
  skinType,
  skinConcerns,
  onPressDiscoverySearch,
  brand,
  searchDate,
  isSearchbarCollection = false,
}: RenderCardListProps) {
  const t = useTranslate();
  const saved = useSavedProduct(item.id);
  const scoreOf = useMatchScore();
  const product = useMemo(
    () => unpackData(item, scoreOf, skinType, skinConcerns, brand, true),
    [item, scoreOf, skinType, skinConcerns, brand],
  );
  const scores = skinConcerns.length > 0 ? Object.entries(product.mainConcernScores) : [];
  const details = (searchDate || scores.length > 0) && !isSearchbarCollection && (
    <View row wrap gap="xs" marginT="xs">
      {searchDate && (
        <Text type="text100L">
          {t('productSearch.searchHistoryOn', { date: formatDateToFull(searchDate) })}
        </Text>
      )}
      {scores.map(([concern, score]) => (
        <EmojiBadge key={concern} emoji={concern} text={`${Math.round(Number(score) * 100)}%`} />
      ))}
    </View>
  );
  return (
    <ProductCardHorizontalNew
      image={product.img}
      brand={product.itemBrand}
      name={product.name}
      overAllScore={product.overAllScore}
      main_group={categoryText(product.category, product.sub_category, t)}
      savedInLists={saved?.saved_lists?.length}
      priceEuro={product.priceEuro}
      generateIconRow={details || undefined}
      cache={false}
      disableMargin
      onPress={() => onPressDiscoverySearch(item)}
    />
  );
});
