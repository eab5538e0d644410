import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { Loaded } from '@/design-system/loading/Loaded';
import { Section } from '@/design-system/page/Section';
import { SemanticBox } from '@/design-system/kit/SemanticBox';
import { useDisclose } from '@/design-system/dialogs/useDisclose';
import { Button } from '@/design-system/kit/Button';
import { View } from '@/design-system/kit/View';
import { ListItemSkeleton } from '@/design-system/skeletons/cards';
import { useGetUserRoutines, useManageCurrentRoutine } from '@/routine-core/queries';
import type { UserRoutine } from '@/server-access/endpoints/routines';

import { words } from '../../words';
import { AddRoutineActionSheet } from './AddRoutineActionSheet';
import { RoutineCard } from './RoutineCard';

/** The profile's tab with the routine in use, the user's other routines, and a button for a new one. */
export function RoutinesPreview() {
  const routines = useGetUserRoutines();
  return (
    <View marginH="pagePad">
      <Loaded query={routines} skeleton={<ListItemSkeleton />}>
        {(all) => <Routines all={all} />}
      </Loaded>
    </View>
  );
}

function Routines({ all }: { all: readonly UserRoutine[] }) {
  const t = useTranslate();
  const navigation = useNavigation();
  const newRoutine = useDisclose();
  const [currentId] = useManageCurrentRoutine();
  const isCurrent = ({ id }: UserRoutine) => String(id) === String(currentId);
  const current = all.find(isCurrent);
  const others = all.filter((routine) => !isCurrent(routine));

  const card = (routine: UserRoutine) => (
    <RoutineCard
      key={routine.id}
      routineName={routine.routineName?.trim() || t(words.unnamedRoutine)}
      creation_date={routine.creation_date}
      isDefault={routine === current}
      onPress={() =>
        navigation.navigate('RoutinesStack', {
          screen: 'RoutineBuilderStack',
          params: { routine_id: routine.id },
        })
      }
    />
  );
  return (
    <View gap="xl">
      <Section title={t('routines.currentlyInUse')}>
        {current ? card(current) : <SemanticBox mx={0} message={t('profileSections.noRoutines')} />}
        <Button selfCenter label={t('routines.addRoutine')} onPress={newRoutine.onOpen} />
      </Section>
      {others.length > 0 && (
        <Section title={t('routines.otherRoutines')}>
          <View gap="md">{others.map(card)}</View>
          <Button
            ghost
            selfCenter
            label={t('routines.exploreTemplates')}
            onPress={() => navigation.navigate('HomeStack', { screen: 'RoutineTemplatesList' })}
          />
        </Section>
      )}
      <AddRoutineActionSheet isOpen={newRoutine.isOpen} onClose={newRoutine.onClose} />
    </View>
  );
}
