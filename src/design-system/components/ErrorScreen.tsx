import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';

import { StateScreen } from '../kit/StateScreen';
import { View } from '../kit/View';

/** For an error boundary: stands in place of a screen that couldn't be rendered; its button leads back. */
export function ErrorScreen() {
  const t = useTranslate();
  const { goBack } = useNavigation();
  return (
    <View flex padding="pagePad">
      <StateScreen isFailure title={t('genericError')} buttonLabel="OK" onPress={goBack} />
    </View>
  );
}
