import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';

import { View } from '../kit/View';
import { StateScreen } from './StateScreen';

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
