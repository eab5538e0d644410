import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useMemo } from 'react';

import { readableName } from '@/language/readableText';
import { useTranslate } from '@/language/useTranslate';
import { useHeaderSettings } from '@/routing/headerOptions';
import { leaveFor } from '@/routing/leaveFor';
import { Page } from '@/design-system/page/Page';
import { Button } from '@/design-system/kit/Button';
import { View } from '@/design-system/kit/View';
import { localDate } from '@/platform/clock/dayClock';
import { useEntered } from '@/platform/storage/useEntered';

import { EditRoutineName } from '../parts/EditRoutineName';
import type { RoutineRoutes } from '../routes';
import { useAddUserRoutine } from '../routineWrites';

type Props = NativeStackScreenProps<RoutineRoutes['RoutinesStack'], 'NewRoutine'>;

/** Names a routine, which then opens in its builder. */
export function NewRoutine({ navigation }: Props) {
  const t = useTranslate();
  const [name, setName] = useEntered<string | null>('newRoutine', null);
  const addRoutine = useAddUserRoutine();
  const title = name ?? t('routines.newRoutine');
  useHeaderSettings(
    useMemo(() => ({ title: title || ' ' }), [title]),
    navigation,
  );

  const create = () =>
    addRoutine.mutate(
      { routineName: readableName(name ?? ''), creation_date: localDate() },
      { onSuccess: ({ id }) => navigation.replace('RoutineBuilderStack', { routine_id: id }) },
    );
  const openTemplates = () => leaveFor(navigation, 'HomeStack', { screen: 'RoutineTemplatesList' });
  return (
    <Page keyboardShouldPersistTaps="handled">
      <View gap="lg" marginH="pagePad">
        <EditRoutineName
          routineName={name ?? ''}
          onRoutineNameChange={setName}
          nextFn={create}
          isBusy={addRoutine.isPending}
        />
        <Button ghost label={t('routines.addFromTemplate')} onPress={openTemplates} />
      </View>
    </Page>
  );
}
