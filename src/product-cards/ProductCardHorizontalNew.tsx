import { memo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { isObjection } from '@/product-knowledge/productWarning';
import { Thumbnail } from '@/design-system/pictures/Thumbnail';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';

import {
  AddedByBadge,
  type BadgeScore,
  ExpiryBadge,
  MatchBadge,
  PriceBadge,
  type ProductAdder,
  RatingBadge,
  SavedBadge,
  SPFBadge,
} from './badges';
import { StepBadge } from './StepBadge';
import { WarningText } from './WarningMark';

interface ProductCardHorizontalNewProps {
  onPress?: () => void;
  image?: string | null;
  brand?: string | null;
  name?: string | null;
  /** The category, translated. */
  main_group?: string | null;
  /** Every list must say why a product isn't for the user, also one that shows no scores. */
  overAllScore: BadgeScore | null | undefined;
  spf?: number | null;
  rating?: number | null;
  priceEuro?: number | null;
  daysToExpire?: number | null;
  /** The number of lists with the product, or just whether it is on any. */
  savedInLists?: number | boolean | null;
  addedBy?: ProductAdder | null;
  stepOrder?: number;
  /** A row of icons below the text. */
  generateIconRow?: ReactNode;
  disableMargin?: boolean;
  singleLine?: boolean;
  /** Keeps the picture on the device; lists that are looked through once keep it in memory. */
  cache?: boolean;
}

const isNumber = (value: unknown): value is number => typeof value === 'number';

/** The row in which every list shows a product, with the badges that the list has values for. */
export const ProductCardHorizontalNew = memo(function ProductCardHorizontalNew({
  onPress,
  image,
  brand,
  name,
  main_group,
  stepOrder,
  generateIconRow,
  disableMargin = false,
  singleLine = false,
  cache = true,
  ...badges
}: ProductCardHorizontalNewProps) {
  const warning = badges.overAllScore?.warning;
  return (
    <TouchableOpacity
      row
      wrap={!!stepOrder}
      centerV
      gap="lg"
      padding="lg"
      margin={disableMargin ? 0 : 'sm'}
      br="br60"
      bg="$backgroundDefaultLight"
      onPress={onPress}
    >
      {!!stepOrder && (
        <View style={styles.wholeLine}>
          <StepBadge stepOrder={stepOrder} />
        </View>
      )}
      <Thumbnail source={image} width={40} cachePolicy={cache ? 'disk' : 'memory'} />
      <View flex>
        <Text type="text90M" color="$textNeutralHeavy" numberOfLines={1}>
          {brand}
        </Text>
        <Text type="text90R" color="$textNeutral" numberOfLines={singleLine ? 1 : 2}>
          {name}
        </Text>
        {!!main_group && (
          <Text type="text100L" italic color="$textPrimary">
            {main_group}
          </Text>
        )}
        {isObjection(warning) && <WarningText warning={warning} />}
        {generateIconRow}
      </View>
      <BadgeColumn {...badges} />
    </TouchableOpacity>
  );
});

type BadgeColumnProps = Pick<
  ProductCardHorizontalNewProps,
  'overAllScore' | 'spf' | 'rating' | 'priceEuro' | 'daysToExpire' | 'savedInLists' | 'addedBy'
>;

function BadgeColumn(values: BadgeColumnProps) {
  const { overAllScore, spf, rating, priceEuro, daysToExpire, savedInLists, addedBy } = values;
  return (
    <View right gap="lg">
      {isNumber(spf) && <SPFBadge spf={spf} />}
      <MatchBadge {...overAllScore} />
      {isNumber(rating) && <RatingBadge rating={rating} />}
      {isNumber(priceEuro) && <PriceBadge priceEuro={priceEuro} />}
      {isNumber(daysToExpire) && <ExpiryBadge daysToExpire={daysToExpire} />}
      {isNumber(savedInLists) && <SavedBadge count={savedInLists} />}
      {savedInLists === true && <SavedBadge boolean />}
      {addedBy && <AddedByBadge added_by={addedBy} />}
    </View>
  );
}

const styles = StyleSheet.create({
  wholeLine: { width: '100%' },
});
