import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { RowScroller } from '@/design-system/page/RowScroller';
import { Button, type ButtonProps } from '@/design-system/kit/Button';
import { showAlert } from '@/design-system/overlays/showAlert';
import type { SavedProduct } from '@/server-access/endpoints/savedProducts';
import { simpleClick } from '@/server-access/reporting/clicks';

interface ListActionsProps {
  listName: string;
  products: readonly SavedProduct[];
}

/** What can be done with all products of a list at once. */
export function ListActions({ listName, products: saved }: ListActionsProps) {
  const t = useTranslate();
  const navigation = useNavigation();
  const products = saved.flatMap(({ product_details }) => product_details ?? []);

  const evaluate = () => {
    simpleClick('listEvaluation_fromList');
    if (saved.length < 2) return showAlert(t('listEval.atLeastTwo'));
    navigation.navigate('ProductListsStack', {
      screen: 'ProductListEvaluation',
      params: { listName },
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
  return (
    <RowScroller contentContainerStyle={{ paddingTop: 8, paddingBottom: 12 }}>
      <Action icon="sparkle" label={t('listActions.evaluate')} onPress={evaluate} />
      <Action icon="compare" label={t('listActions.compare')} onPress={compare} />
      <Action icon="bolt" label={t('listActions.compatibility')} onPress={checkCompatibility} />
    </RowScroller>
  );
}

const Action = (action: Pick<ButtonProps, 'icon' | 'label' | 'onPress'>) => (
  <Button bg="$backgroundDefaultLight" iconColor="$iconPrimary" iconRight {...action} />
);
