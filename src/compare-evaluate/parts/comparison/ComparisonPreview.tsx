import { useTranslate } from '@/language/useTranslate';
import { Hint } from '@/design-system/dialogs/Hint';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { flagOf } from '@/product-knowledge/shopping/countries';
import { emojiMapper } from '@/product-knowledge/emojiMapper';
import type { ComparedList } from '@/server-access/endpoints/comparisons';
import { formatDateToFullTime } from '@/language/dates';

interface ComparisonPreviewProps {
  row: ComparedList;
  onPress: () => void;
}

/** A saved comparison in a list, with the skin type and country of the user who made it. */
export function ComparisonPreview({ row, onPress }: ComparisonPreviewProps) {
  const { listName, skinType, country, products = [], product_scans = [], createdAt } = row;
  return (
    <Card gap="md">
      <TouchableOpacity row centerV gap="md" onPress={onPress} style={{ minHeight: 44 }}>
        <View flex gap="xs">
          <Text type="text70M" numberOfLines={3}>
            {listName}
          </Text>
          <Text type="text90R" italic color="$textNeutral">
            {createdAt && formatDateToFullTime(createdAt)}
          </Text>
        </View>
        <Icon name="chev_right" size={20} />
      </TouchableOpacity>
      <SummaryBtn skinType={skinType} country={country} n={products.length + product_scans.length} />
    </Card>
  );
}

type SummaryBtnProps = Pick<ComparedList, 'skinType' | 'country'> & { n: number };

/** The number of compared products, and the user's skin type and country, as icons. A press explains them. */
function SummaryBtn({ skinType, country, n }: SummaryBtnProps) {
  const t = useTranslate();
  const flag = (country && flagOf(country)) || emojiMapper.international?.emoji || '🌐';
  const facts = [
    `${n} ${emojiMapper.category?.emoji}`,
    ...(skinType ? [emojiMapper[skinType]?.emoji ?? skinType] : []),
    flag,
  ];
  return (
    <View row>
      <Hint
        message={t('compareScreen.listExpl', { n, skinType: skinType ? t(skinType) : '', country: flag })}
      >
        <Text type="text80M" hidden br="br100" paddingH="lg" paddingV="sm" bg="$overlayNeutral">
          {facts.join('  |  ')}
        </Text>
      </Hint>
    </View>
  );
}
