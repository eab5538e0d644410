import { useNavigation } from '@react-navigation/native';

import { useTranslate } from '@/language/useTranslate';
import { Page } from '@/design-system/page/Page';
import { StateScreen } from '@/design-system/loading/StateScreen';

import { usePlayer } from './PlayerProvider';
import { TaskPlayer } from './TaskPlayer';

/** The player, or a way to the routine's builder when nothing is due. */
export function PlayerScreenBody() {
  const t = useTranslate();
  const { navigate } = useNavigation();
  const { tasks } = usePlayer();
  if (tasks.length > 0) return <TaskPlayer />;
  return (
    <Page isFixed isUnderHeader hasSky>
      <StateScreen
        subtitle={t('routinePlayer.empty')}
        buttonLabel={t('listEval.addNow')}
        onPress={() => navigate('RoutinesStack', { screen: 'RoutineBuilderStack' })}
      />
    </Page>
  );
}
