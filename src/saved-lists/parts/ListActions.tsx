import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { Button } from '@/design-system/kit/Button';
import { showAlert } from '@/design-system/kit/showAlert';
import type { SavedProduct } from '@/server-access/endpoints/savedProducts';
import { simpleClick } from '@/server-access/reporting/clicks';

/** What can be done with all products of a list at once. */
export function ListActions({ products: saved }: { products: readonly SavedProduct[] }) {
  const t = useTranslate();
  const navigation = useNavigation();
  const products = saved.flatMap(({ product_details }) => product_details ?? []);

  const evaluate = () => {
    simpleClick('listEvaluation_fromList');
    if (saved.length < 2) return showAlert(t('listEval.atLeastTwo'));
    const rated = saved.map(({ product_details, personal_rating }) => ({
      ...product_details,
      personal_rating,
    }));
    navigation.navigate('ProductListsStack', {
      screen: 'ProductListEvaluation',
      params: { products: rated },
    });
  };
  const compare = () => {
    simpleClick('compare_fromList');
    navigation.navigate('ExploreStack', { screen: 'Compare', params: { products } });
  };
  const checkCompatibility = () => {
    simpleClick('compatibility_fromList');
    navigation.navigate('ProductListsStack', { screen: 'CompatibilityMatch', params: { products } });
  };
  const actions = [
    { label: t('listActions.evaluate'), icon: 'sparkle', onPress: evaluate },
    { label: t('listActions.compare'), icon: 'compare', onPress: compare },
    { label: t('listActions.compatibility'), icon: 'bolt', onPress: checkCompatibility },
  ] as const;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: 8, paddingHorizontal: 12, paddingTop: 8, paddingBottom: 12 }}
    >
      {actions.map((action) => (
        <Button
          key={action.icon}
          bg="$backgroundDefaultLight"
          iconColor="$iconPrimary"
          iconRight
          {...action}
        />
      ))}
    </ScrollView>
  );
}
