import { memo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { ProductCardHorizontalNew } from '@/product-cards/ProductCardHorizontalNew';
import { unpackReviewData } from '@/product-match/unpackReviewData';
import { useCardWarningOf } from '@/product-match/useProductMatch';
import type { ProductReview } from '@/server-access/endpoints/reviews';

const marked = ['valueForMoney', 'buyAgain', 'improvedSkin'] as const;

/** The statements that a reviewer agreed or disagreed with. */
function Markers({ review }: { review: ProductReview }) {
  const t = useTranslate();
  return (
    <View row wrap marginT="sm" style={{ columnGap: 12, rowGap: 4 }}>
      {marked.map((key) => {
        if (!(key in review)) return null;
        const agrees = (review[key] ?? 0) >= 3;
        return (
          <View key={key} row centerV gap="xs">
            <Icon
              group="icons.filled"
              name={agrees ? 'success' : 'close'}
              size={14}
              color={agrees ? '$iconSuccess' : '$iconDangerLight'}
              aria-label={t(agrees ? 'yes' : 'no')}
            />
            <Text type="text90R" color="$textNeutralHeavy">
              {t(`reviewQuestions.${key}_d`)}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

interface ReviewPreviewCardProps {
  review: ProductReview;
  skinType: string | null | undefined;
  onPress: (review: ProductReview) => void;
}

/** Somebody's review, in the row of its product. */
export const RenderReviewPreviewCard = memo(function RenderReviewPreviewCard({
  review,
  skinType,
  onPress,
}: ReviewPreviewCardProps) {
  const { product, overall } = unpackReviewData({ ...review }, skinType);
  const warning = useCardWarningOf()(review.product);
  return (
    <ProductCardHorizontalNew
      disableMargin
      image={product.image}
      brand={product.brand}
      name={product.name}
      overAllScore={warning && { warning }}
      rating={overall}
      generateIconRow={<Markers review={review} />}
      onPress={review.product ? () => onPress(review) : undefined}
    />
  );
});
