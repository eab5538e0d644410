import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';

import { readableName } from '@/language/readableText';
import { formatDateToShortTime } from '@/language/dates';
import { useTranslate } from '@/language/useTranslate';
import { ActionBar } from '@/design-system/page/ActionBar';
import { DeleteButton } from '@/design-system/dialogs/DeleteButton';
import { Loaded } from '@/design-system/loading/Loaded';
import { Page } from '@/design-system/page/Page';
import { Section } from '@/design-system/page/Section';
import { isFilled } from '@/design-system/form/formRules';
import { Button } from '@/design-system/kit/Button';
import { LoaderScreen } from '@/design-system/loading/LoaderScreen';
import { showAlert } from '@/design-system/overlays/showAlert';
import { Text } from '@/design-system/kit/Text';
import { textWidth } from '@/design-system/kit/textSize';
import { View } from '@/design-system/kit/View';
import { AddedEdited } from '@/design-system/texts/AddedEdited';
import { useEntered } from '@/platform/storage/useEntered';
import { NotificationSwitch } from '@/messaging/NotificationSwitch';

import { EditRoutineName } from '../parts/EditRoutineName';
import { NoRoutine } from '../parts/NoRoutine';
import { RoutineSwitch } from '../parts/RoutineSwitch';
import { useManageCurrentRoutine, useShownProducts } from '../queries';
import type { RoutineDetails } from '../store/readRoutine';
import { useRoutineProductsStore } from '../store/routineProductsStore';
import type { RoutineRoutes } from '../routes';
import { useDeleteUserRoutine, useUpdateUserRoutine } from '../routineWrites';

type Props = NativeStackScreenProps<RoutineRoutes['RoutinesStack'], 'RoutineSettings'>;

/** Renames, follows or deletes a routine, and sets its reminders. */
export function RoutineSettings({ navigation, route: { params } }: Props) {
  const { id, ...details } = useRoutineProductsStore((routine) => routine.routineDetails);
  const products = useShownProducts(params?.routine_id);
  return (
    <Loaded
      query={products}
      size="screen"
      skeleton={<LoaderScreen />}
      empty={<NoRoutine />}
      // A routine without products has settings, too.
      isEmpty={() => false}
    >
      {() =>
        id === undefined ? (
          <NoRoutine />
        ) : (
          <Settings key={id} details={{ ...details, id }} navigation={navigation} />
        )
      }
    </Loaded>
  );
}

interface SettingsProps {
  details: RoutineDetails & { id: number };
  navigation: Props['navigation'];
}

function Settings({ details, navigation }: SettingsProps) {
  const t = useTranslate();
  const { id: routine_id, routineName } = details;
  const [currentRoutine, followRoutine] = useManageCurrentRoutine();
  const isCurrent = Number(currentRoutine) === routine_id;
  // Another phone may rename it while this screen stands: a name that nobody has touched here isn't written.
  const [nameBefore] = useState(routineName ?? '');
  const [name, setName] = useEntered(`routineName-${routine_id}`, nameBefore);
  const [isFollowed, setFollowed] = useState(isCurrent);
  const updateRoutine = useUpdateUserRoutine();
  const deleteRoutine = useDeleteUserRoutine();
  const showDetails = useRoutineProductsStore((routine) => routine.updateRoutineDetails);

  // The builder closes as well: it shows the routine as it was.
  const leave = () => {
    navigation.goBack();
    navigation.navigate('RoutineBuilderStack', { goBack: true });
  };

  function save() {
    if (name !== nameBefore) {
      const data = { routineName: readableName(name) };
      showDetails(data);
      updateRoutine.mutate({ routine_id, data });
    }
    if (isFollowed) void followRoutine(routine_id);
    leave();
  }

  function remove() {
    if (isCurrent) return showAlert(t('routines.deleteRoutineWarning.body'));
    deleteRoutine.mutate({ routine_id });
    leave();
  }

  return (
    <Page
      isUnderHeader
      footer={
        <ActionBar>
          <DeleteButton withLabel size="medium" deleteFn={remove} {...deletion} />
          <Button
            flex
            label={t('save')}
            disabled={!isFilled(name)}
            onPress={save}
            style={{ minWidth: textWidth(85) }}
          />
        </ActionBar>
      }
    >
      <Section title={t('routines.routineSettings')} marginH="pagePad">
        <RoutineSwitch isDefault={isFollowed} switchDefaultRoutine={(isOn) => isOn && setFollowed(true)} />
        {isFollowed && (
          <View gap="md">
            <Text type="text65M" heading={3}>
              {t('routines.routineNotifications')}
            </Text>
            <NotificationSwitch day_time="am" />
            <NotificationSwitch day_time="pm" />
          </View>
        )}
        <EditRoutineName routineName={name} onRoutineNameChange={setName} />
        <AddedEdited createdAt={dateOf(details.created_at)} updatedAt={dateOf(details.updated_at)} />
      </Section>
    </Page>
  );
}

const dateOf = (time?: string) => time && formatDateToShortTime(time);

const deletion = {
  title: 'globalModals.deleteRoutine.title',
  body: 'globalModals.deleteRoutine.body',
};
