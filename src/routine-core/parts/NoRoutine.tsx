import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import { useTranslate } from '@/language/useTranslate';
import { StateScreen } from '@/design-system/loading/StateScreen';

import type { RoutineRoutes } from '../routes';

/** Shown in place of a routine to users who have none. */
export function NoRoutine() {
  const t = useTranslate();
  const navigation = useNavigation<NativeStackNavigationProp<RoutineRoutes['RoutinesStack']>>();
  return (
    <StateScreen
      title={t('routines.empty.subtitle_empty')}
      buttonLabel={t('routines.addRoutine')}
      onPress={() => navigation.replace('NewRoutine')}
    />
  );
}
