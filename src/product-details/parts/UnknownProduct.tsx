import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { StateScreen } from '@/design-system/loading/StateScreen';

/** Shown when the catalogue doesn't have the product. */
export function UnknownProduct() {
  const t = useTranslate();
  const { goBack } = useNavigation();
  return <StateScreen title={t('barcodeScreen.noData')} buttonLabel={t('goBack')} onPress={goBack} />;
}
