import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslate } from '@/language/useTranslate';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { emojiMapper } from '@/product-knowledge/emojiMapper';

import type { IngredientRow } from '../../ingredientRows';
import { qualityLooks } from './qualityLooks';

interface IngredientCardProps {
  item: IngredientRow;
  onPress: (item: IngredientRow) => void;
}

/** An ingredient of the label, with its quality and its place on the user's lists. */
export const IngredientCard = memo(function IngredientCard({ item, onPress }: IngredientCardProps) {
  const t = useTranslate();
  const { ingredient, position, quality, isNoteworthy, isBlacklisted, isWhitelisted } = item;
  const ground = isBlacklisted ? '$red' : isWhitelisted ? '$green' : '$backgroundDefaultLight';
  const { icon, color } = qualityLooks[quality];
  return (
    <Card row centerV gap="md" paddingV="md" bg={ground} onPress={() => onPress(item)} style={styles.row}>
      <Text type="text80R" color="$textNeutralHeavy" on={ground} style={styles.position}>
        {position}.{' '}
      </Text>
      <View flex>
        <Text type="text80M" on={ground}>
          {ingredient}
        </Text>
        {isNoteworthy && (
          <View row centerV gap="xs">
            <Icon group="icons.filled" name="star" size={10} color="$textSuccess" />
            <Text type="text90R" italic color="$textSuccess" on={ground}>
              {t('slide3.noteworthy', { count: 1 })}
            </Text>
          </View>
        )}
      </View>
      {isBlacklisted && <SavedMark list="blacklisted" />}
      {isWhitelisted && <SavedMark list="whitelisted" />}
      <Icon {...icon} size={30} color={color} aria-label={t(`${quality}Ingredients`)} />
    </Card>
  );
});

function SavedMark({ list }: { list: 'blacklisted' | 'whitelisted' }) {
  const t = useTranslate();
  return (
    <Text role="img" aria-label={t(list)}>
      {emojiMapper[list]?.emoji}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 52 },
  position: { width: 25 },
});
