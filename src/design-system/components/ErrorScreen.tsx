import { useNavigation } from '@react-navigation/native';

import { t } from '@/app-shell/language/t';

import { StateScreen } from '../kit/StateScreen';
import { View } from '../kit/View';

/** In place of a screen that couldn't be drawn; its button leads back. */
export function ErrorScreen() {
  const { goBack } = useNavigation();
  return (
    <View flex padding="pagePad">
      <StateScreen title={t('genericError')} buttonLabel="OK" onPress={goBack} />
    </View>
  );
}
