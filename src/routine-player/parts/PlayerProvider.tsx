import { createContext, use, useEffect, useMemo, useRef, useState, type ReactNode } from 'react';

import { useTranslate } from '@/language/useTranslate';
import { successFeedback } from '@/platform/haptics/haptics';
import { useStoredBoolean } from '@/platform/storage/storedValues';
import { useGetOrCreateTrackerLogToday } from '@/routine-core/logs/logQueries';
import { keepAsUsed, sendMarks } from '@/routine-core/logs/markWrites';
import { flagsOf } from '@/routine-core/logs/dayRecord';
import type { DayLists } from '@/routine-core/store/routineProduct';
import { useRoutineProductsStore } from '@/routine-core/store/routineProductsStore';

import { autoPlayKey } from '../playerSettings';
import { buildTasks, isWait, nextOpenIndex, type PlayerTask } from '../playerTasks';

/** Debounce: a press so few milliseconds after a new step has appeared is the second half of a double tap. */
const glance = 300;

interface PlayerInputs {
  /** The date whose routine is played: after midnight it may be yesterday. */
  today: string;
  whichRoutine: keyof DayLists;
  navigationGoBack: () => void;
}

/** The tasks that were due when the player opened, with what has been used since, here or on another phone. */
function useTasks(
  { today, whichRoutine }: PlayerInputs,
  finished: readonly PlayerTask['id'][],
  shown: PlayerTask['id'] | undefined,
) {
  const t = useTranslate();
  const { data: log } = useGetOrCreateTrackerLogToday(today, true);
  const [due] = useState(() => useRoutineProductsStore.getState().getProductsForDate(today)[whichRoutine]);
  return useMemo(() => {
    const flags = flagsOf(log?.routine_log, whichRoutine);
    // A product that was finished here isn't marked as used, which would remove the wait after it.
    const isUsed = ({ id, used }: (typeof due)[number]) =>
      !finished.includes(id) && (used === true || flags?.[id] === true);
    return buildTasks(
      due.map((product) => ({ ...product, used: isUsed(product) })),
      t,
      shown,
    );
  }, [due, log, whichRoutine, finished, shown, t]);
}

function usePlayerState(inputs: PlayerInputs) {
  const { today, whichRoutine, navigationGoBack } = inputs;
  const [autoPlay = false] = useStoredBoolean(autoPlayKey);
  const [isPlaying, setPlaying] = useState(autoPlay);
  const [finished, setFinished] = useState<PlayerTask['id'][]>([]);
  // An id, not an index: waits leave the list when another phone marks their product.
  const [nextId, setCurrentId] = useState<PlayerTask['id']>();
  const tasks = useTasks(inputs, finished, nextId);
  const [firstId] = useState(() => tasks[Math.max(0, nextOpenIndex(tasks))]?.id);
  const currentId = nextId ?? firstId;
  const [routineCompleted, setCompleted] = useState(() => tasks.length > 0 && nextOpenIndex(tasks) === -1);
  const currentTaskIndex = tasks.findIndex(({ id }) => id === currentId);
  const shownAt = useRef(0);
  useEffect(() => {
    if (currentId !== undefined) shownAt.current = performance.now();
  }, [currentId]);

  // Sends the marks however the screen is left. Until then they wait in the outbox, also when the app ends.
  useEffect(() => () => void sendMarks(today), [today]);

  function handleTaskComplete({ isFinished }: { isFinished: boolean }) {
    const task = tasks[currentTaskIndex];
    if (!task || routineCompleted || performance.now() - shownAt.current < glance) return;
    if (isFinished) {
      successFeedback();
      setFinished([...finished, task.id]);
      if (!isWait(task)) keepAsUsed(task, whichRoutine);
    }
    const next = tasks[nextOpenIndex(tasks, currentTaskIndex + 1)];
    if (next) setCurrentId(next.id);
    else setCompleted(true);
    setPlaying(next !== undefined && autoPlay);
  }

  return {
    tasks,
    currentTaskIndex,
    completedTasks: [...finished, ...tasks.flatMap((task) => (isWait(task) || !task.used ? [] : task.id))],
    hasNextTask: nextOpenIndex(tasks, currentTaskIndex + 1) !== -1,
    routineCompleted,
    autoPlay,
    isPlaying,
    handleStart: () => setPlaying(true),
    handleStop: () => setPlaying(false),
    handleSkip: () => handleTaskComplete({ isFinished: false }),
    finishTask: () => handleTaskComplete({ isFinished: true }),
    goBack: navigationGoBack,
  };
}

const Player = createContext<ReturnType<typeof usePlayerState> | null>(null);

/** One visit of the player: which step is on, what is done, and what becomes of it. */
export function PlayerProvider({ children, ...inputs }: PlayerInputs & { children: ReactNode }) {
  return <Player value={usePlayerState(inputs)}>{children}</Player>;
}

export function usePlayer() {
  const player = use(Player);
  if (!player) throw new Error('usePlayer must be used within a PlayerProvider');
  return player;
}
