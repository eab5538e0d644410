import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { simpleClick } from '@/server-access/reporting/clicks';

/** For searches without results: a product that the catalogue lacks can be analysed by its ingredient list. */
export function EmptyProductAnalyze() {
  const t = useTranslate();
  const navigation = useNavigation();
  const openAnalyzer = () => {
    simpleClick('emptyList_analyzer');
    navigation.navigate('ExploreStack', { screen: 'IngredientAnalyzer', params: {} });
  };
  return (
    <Card row centerV gap="lg" marginH="pagePad" onPress={openAnalyzer}>
      <Icon name="scan" size={50} color="$iconPrimary" />
      <View flex>
        <Text type="text70M">{t('footers.analyze.searchZero')}</Text>
        <Text type="text80R" color="$textNeutral">
          {t('footers.analyze.searchZeroAction')}
        </Text>
      </View>
    </Card>
  );
}
