import { formatNumber } from '@/language/numbers';
import { useTranslate } from '@/language/useTranslate';
import { useGetUserReviewScore } from '@/product-reviews/queries';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import type { IconName } from '@/design-system/kit/useIconPath';
import { View } from '@/design-system/kit/View';

import { useGetProductStats } from '../selectors';

interface ProductStatisticsProps {
  /** The id of a catalogue product; undefined for scans, which have no reviews or offers. */
  product_id: number | undefined;
  /** The price as a text, in the user's currency. */
  price: string | undefined;
  consistency: string | null | undefined;
  handlePriceClick: () => void;
  handleReviewClick: () => void;
}

/** Price, rating and consistency, each as far as it is known. */
export function ProductStatistics(props: ProductStatisticsProps) {
  const { product_id, price, consistency, handlePriceClick, handleReviewClick } = props;
  const t = useTranslate();
  const counted = useGetUserReviewScore(product_id);
  // The rating from the product's record is shown until the reviews have loaded.
  const { review_score } = useGetProductStats();
  const rating = counted ?? (product_id ? review_score : undefined);
  return (
    <View row wrap spread gap="sm" marginV="pagePad">
      <View row>
        {!!price && (
          <StatisticsBadge icon="cart" text={price} onPress={product_id ? handlePriceClick : undefined} />
        )}
      </View>
      <View row wrap shrink gap="sm">
        {!!rating && (
          <StatisticsBadge
            icon="star"
            text={`${formatNumber(rating)} ${t('user_score')}`}
            onPress={handleReviewClick}
          />
        )}
        {!!consistency && (
          <StatisticsBadge
            icon="product"
            text={t(`categories.consistencies.${consistency}`, { defaultValue: consistency })}
          />
        )}
      </View>
    </View>
  );
}

interface StatisticsBadgeProps {
  icon: IconName;
  text: string;
  onPress?: () => void;
}

function StatisticsBadge({ icon, text, onPress }: StatisticsBadgeProps) {
  const Box = onPress ? TouchableOpacity : View;
  return (
    <Box
      row
      centerV
      gap="xs"
      br="br100"
      bg="$backgroundNeutral"
      paddingH="md"
      paddingV="sm"
      onPress={onPress}
    >
      <Icon name={icon} size={13} color="$iconPrimary" />
      <Text type="text90M" color="$textDefault" on="$backgroundNeutral" lineHeight={13}>
        {text}
      </Text>
    </Box>
  );
}
