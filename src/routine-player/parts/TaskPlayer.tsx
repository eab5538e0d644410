import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useWindowDimensions } from 'react-native';

import { ActionBar } from '@/design-system/page/ActionBar';
import { Page } from '@/design-system/page/Page';
import { View } from '@/design-system/kit/View';

import { CountdownOverlay } from './CountdownOverlay';
import { CurrentTaskView } from './CurrentTaskView';
import { MirrorCameraView } from './MirrorCameraView';
import { usePlayer } from './PlayerProvider';
import { ProgressTrackerComponent } from './ProgressTrackerComponent';
import { RoutineSummary } from './RoutineSummary';
import { StepAdvice } from './StepAdvice';
import { TaskControllers } from './TaskControllers';
import { TaskList } from './TaskList';
import { useCountdown } from './useCountdown';
import { useMirrorMode } from './useMirrorMode';

/** The least height of a screen that has room for the ring of the timer; a phone on its side has a bar instead. */
const leastHeightOfRing = 500;

/** The step that is on, its time, and what comes next. */
export function TaskPlayer() {
  const { tasks, currentTaskIndex, completedTasks, isPlaying, autoPlay, routineCompleted, ...player } =
    usePlayer();
  const { showMirrorMode: mirrorMode, onCameraFailure } = useMirrorMode();
  const isLow = useWindowDimensions().height < leastHeightOfRing;
  const isSlim = isLow || mirrorMode;
  // Timer and camera pause while another screen is open above the player.
  const isFocused = useIsFocused();

  // A countdown before the first step gives the user time to put the phone down.
  const { value: count, isRunning, isDone, start } = useCountdown(4);
  const isWaitingToStart = !isRunning && !isDone && !routineCompleted;
  useEffect(() => {
    if (isWaitingToStart && autoPlay) start();
  }, [isWaitingToStart, autoPlay, start]);
  const play = useEffectEvent(player.handleStart);
  useEffect(() => {
    if (isDone) play();
  }, [isDone]);

  const task = tasks[currentTaskIndex]!;
  const now = (
    <>
      <ProgressTrackerComponent
        key={task.id}
        isSlim={isSlim}
        isPlaying={isPlaying && isDone && isFocused && !routineCompleted}
        duration={task.duration}
        onFinish={player.finishTask}
      />
      <CurrentTaskView taskData={task} isSlim={isSlim} />
    </>
  );
  const advice = <StepAdvice key={task.id} taskData={task} />;
  const list = <TaskList tasks={tasks} currentTaskIndex={currentTaskIndex} completedTasks={completedTasks} />;
  return (
    <Page
      isFixed
      isUnderHeader={!mirrorMode}
      hasSky={!mirrorMode}
      footer={
        <ActionBar>
          <TaskControllers
            isPlaying={isPlaying}
            hasNextTask={player.hasNextTask}
            handleStart={isDone ? player.handleStart : start}
            handleStop={player.handleStop}
            handleSkip={player.handleSkip}
            handleNext={player.finishTask}
          />
        </ActionBar>
      }
    >
      {mirrorMode ? (
        <MirrorCameraView isOn={isFocused} onFailure={onCameraFailure} header={now}>
          {/* On a low screen the advice must not grow, or it would cover the name of its product. */}
          <View flex={isLow ? undefined : 1.5} bottom marginV="lg">
            {advice}
          </View>
          {list}
        </MirrorCameraView>
      ) : (
        <View flex gap="lg">
          {now}
          {advice}
          {list}
        </View>
      )}
      {count && <CountdownOverlay count={count} />}
      <RoutineSummary />
    </Page>
  );
}
