import { memo, useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { ProductCardHorizontalNew } from '@/product-cards/ProductCardHorizontalNew';
import { productCardHorizontalData } from '@/product-match/productCardHorizontalData';
import { useMatchScore } from '@/product-match/useProductMatch';
import type { ProductReview } from '@/server-access/endpoints/reviews';
import type { ShelfRow } from '@/saved-products/expiry';

interface PressedCard {
  id: number;
  item: ProductReview | null;
  data: ShelfRow;
}

interface ProductCardProps {
  item: ShelfRow;
  userSkinType?: string | null;
  onPress: (pressed: PressedCard) => void;
  listName?: string;
  itemReviewData?: ProductReview | null;
  isScan?: boolean;
  /** Whether the product is a scan that is on one of the user's lists. */
  onList?: boolean;
}

/** A product of one of the user's lists. */
export const ProductCard = memo(function ProductCard({
  item,
  userSkinType,
  onPress,
  listName = '',
  itemReviewData = null,
  isScan = false,
  onList = false,
}: ProductCardProps) {
  const t = useTranslate();
  const { id, product_details: details, saved_lists: lists, daysToExpire } = item;
  const scoreOf = useMatchScore();
  const card = useMemo(
    () => details && productCardHorizontalData(details, scoreOf, userSkinType, [], t),
    [details, scoreOf, userSkinType, t],
  );
  const isReviewed = listName === 'reviewed';
  const isShelf = listName === 'shelf';
  const listCount = isScan && onList ? 1 : lists?.length || null;
  return (
    <ProductCardHorizontalNew
      disableMargin
      image={card?.thumbnail}
      brand={card?.itemBrand}
      name={card?.name}
      overAllScore={card?.overAllScore}
      main_group={card?.mainGroup}
      rating={isReviewed ? itemReviewData?.overall : null}
      daysToExpire={isShelf ? daysToExpire : null}
      savedInLists={isReviewed || isShelf ? null : listCount}
      onPress={() => onPress({ id, item: itemReviewData, data: item })}
    />
  );
});
