import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { TouchableOpacity } from '@/design-system/kit/TouchableOpacity';
import { View } from '@/design-system/kit/View';
import { simpleClick } from '@/server-access/reporting/clicks';

/** For a product that the catalogue lacks: its ingredient list can still be analysed. */
export function EmptyProductAnalyze() {
  const t = useTranslate();
  const navigation = useNavigation();
  const openAnalyzer = () => {
    simpleClick('emptyList_analyzer');
    navigation.navigate('ExploreStack', { screen: 'IngredientAnalyzer', params: {} });
  };
  return (
    <TouchableOpacity
      row
      centerV
      gap="lg"
      padding="lg"
      margin="sm"
      br="br60"
      bg="$backgroundPrimaryLight"
      onPress={openAnalyzer}
    >
      <Icon name="scan" size={50} color="$iconPrimary" />
      <View flex>
        <Text type="text70M">{t('footers.analyze.searchZero')}</Text>
        <Text type="text80L" on="$backgroundPrimaryLight">
          {t('footers.analyze.searchZeroAction')}
        </Text>
      </View>
    </TouchableOpacity>
  );
}
