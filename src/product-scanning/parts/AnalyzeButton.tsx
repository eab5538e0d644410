import { useIsFocused } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';

import type { StackParams } from '@/routing/routes';
import { useTranslate } from '@/language/useTranslate';
import { ActionBar } from '@/design-system/page/ActionBar';
import { Button } from '@/design-system/kit/Button';
import { useAddProductToDefaultList } from '@/saved-products/useAddProductToDefaultList';
import type { ProductScan } from '@/server-access/endpoints/scans';

import { hasEnoughText, useStore } from '../analyzerContext';
import { transformScans } from '../productScans';
import { useUpdateScanCount } from '../scanCount';

interface AnalyzeButtonProps {
  navigation: NativeStackNavigationProp<StackParams['ExploreStack'], 'IngredientAnalyzer'>;
  /** Whether the result is put on the shelf, as in the onboarding. */
  fromOnboarding?: boolean;
}

/** Has the ingredient list analysed, and opens the result. */
export function AnalyzeButton({ navigation, fromOnboarding = false }: AnalyzeButtonProps) {
  const t = useTranslate();
  const countScan = useUpdateScanCount();
  const putOnShelf = useAddProductToDefaultList('shelf');
  const { photoUri, results, analyzeIngredients, resetAll } = useStore((state) => ({
    photoUri: state.photoUri,
    results: state.results,
    analyzeIngredients: state.analyzeIngredients,
    resetAll: state.resetAll,
  }));
  const hasList = useStore(hasEnoughText) || photoUri !== null;

  const open = useEffectEvent((scan: ProductScan) => {
    countScan();
    const params = { mode: 'scan', photoUri: photoUri ?? undefined } as const;
    if (fromOnboarding) {
      putOnShelf(transformScans(scan).product_details, null, null, true);
      const item = { scanSaved: true, ...scan };
      navigation.replace('ProductDetails', { ...params, item, from_onboarding: true });
    } else {
      navigation.push('ProductDetails', { ...params, item: scan, from_onboarding: false });
    }
    resetAll();
  });
  // A result that arrives while the help screen is open is shown once that is closed.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (results && isFocused) open(results);
  }, [results, isFocused]);

  return (
    <ActionBar>
      <Button
        flex
        label={t('scanScreen.submit.analyze')}
        disabled={!hasList}
        onPress={() => void analyzeIngredients()}
      />
    </ActionBar>
  );
}
