import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/app-shell/language/useTranslate';
import { StateScreen } from '@/design-system/kit/StateScreen';

/** In place of a product that can't be shown: without `onRetry` it doesn't exist. */
export function ProductFailure({ onRetry }: { onRetry?: () => void }) {
  const t = useTranslate();
  const navigation = useNavigation();
  return onRetry ? (
    <StateScreen title={t('genericError')} buttonLabel={t('tryAgain')} onPress={onRetry} />
  ) : (
    <StateScreen
      title={t('barcodeScreen.noData')}
      buttonLabel={t('goBack')}
      onPress={() => navigation.goBack()}
    />
  );
}
