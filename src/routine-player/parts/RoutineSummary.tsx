import { useEffect, useEffectEvent } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { ActionBar } from '@/design-system/page/ActionBar';
import { Confetti } from '@/design-system/progress/Confetti';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { Button } from '@/design-system/kit/Button';
import { useAppStoreReview } from '@/account/useAppStoreReview';

import { usePlayer } from './PlayerProvider';
import { TaskListFull } from './TaskListFull';

const enjoyed = 3000;

/** Appears with the last task; closing it leaves the player. */
export function RoutineSummary() {
  const t = useTranslate();
  const { routineCompleted, tasks, completedTasks, goBack } = usePlayer();

  const askForReview = useEffectEvent(useAppStoreReview('routinePlayer'));
  useEffect(() => {
    // The timer isn't cleared, so that users who have left the player by then are asked for a review, too.
    if (routineCompleted) setTimeout(askForReview, enjoyed);
  }, [routineCompleted]);

  return (
    <SimpleModalFullScreen
      isOpen={routineCompleted}
      onClose={goBack}
      label={t('routinePlayer.routineSummary')}
    >
      <TaskListFull tasks={tasks} completedTasks={completedTasks} />
      <ActionBar>
        <Button flex size="huge" label={t('done')} onPress={goBack} />
      </ActionBar>
      <Confetti />
    </SimpleModalFullScreen>
  );
}
