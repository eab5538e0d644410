import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useLayoutEffect, useMemo } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { useHeaderSettings } from '@/routing/headerOptions';
import { Button } from '@/design-system/kit/Button';
import { LoaderScreen } from '@/design-system/loading/LoaderScreen';

import { BuilderScreen } from '../parts/BuilderScreen';
import { NoRoutine } from '../parts/NoRoutine';
import { useGetRoutineNameById, useManageCurrentRoutine } from '../queries';
import { useRoutineProductsStore } from '../store/routineProductsStore';
import type { RoutineRoutes } from '../routes';

type Props = NativeStackScreenProps<RoutineRoutes['RoutinesStack'], 'RoutineBuilderStack'>;

/** A routine under its name, with the way to its settings. */
export function RoutineBuilderStack({ navigation, route }: Props) {
  const t = useTranslate();
  const { routine_id, goBack } = route.params ?? {};
  const [current] = useManageCurrentRoutine();
  const shown = Number(routine_id ?? current);
  const title = useGetRoutineNameById(shown);
  // While the routine loads, the settings would be those of the one that was open before.
  const hasSettings = useRoutineProductsStore((routine) => routine.routine_id === shown);

  // The settings open the builder with `goBack` to close it as well: the routine may have been deleted.
  useLayoutEffect(() => {
    if (goBack) navigation.goBack();
  }, [goBack, navigation]);

  const header = useMemo(
    () => ({
      title,
      headerRight: () =>
        hasSettings ? (
          <Button
            ghost
            icon="settings"
            iconSize={22}
            iconColor="$textDefault"
            aria-label={t('routines.routineSettings')}
            onPress={() => navigation.navigate('RoutineSettings', { routine_id: shown })}
          />
        ) : null,
    }),
    [title, hasSettings, shown, navigation, t],
  );
  useHeaderSettings(header, navigation);

  if (goBack) return null;
  if (shown) return <BuilderScreen routine_id={shown} />;
  if (current === undefined) return <LoaderScreen message={t('routines.loading')} />;
  return <NoRoutine />;
}
