import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect } from 'react';

import { useIsFirst7d, usePersonalizableData, useUserSkinType } from '@/account/userHooks';
import { useSetWalkthroughKey } from '@/tours/useSetWalkthroughKey';
import { useStoredBoolean, useStoredString } from '@/platform/storage/storedValues';
import { useManageCurrentRoutine } from '@/routine-core/queries';
import { useGetShelfCount } from '@/saved-products/queries';
import { simpleClick } from '@/server-access/reporting/clicks';

import { shelfTarget, stepsOf, type FirstStep } from './firstSteps';

/** The storage key for when the first steps were first shown; a week later they disappear. */
export const firstStepsStart = 'onboardingScroll';
export const firstStepsDone = 'app.onboardingCompleted_May';
const daysToTake = 7;

/** The first steps of a new user, each with the way to its screen; empty once all are done or a week has passed. */
export function useFirstSteps() {
  const { navigate } = useNavigation();
  const openTour = useSetWalkthroughKey();
  const [start, setStart] = useStoredString(firstStepsStart);
  const [wasCompleted, setCompleted] = useStoredBoolean(firstStepsDone);
  const [hasSeenNews = false, setSeenNews] = useStoredBoolean('app.walkthrough.whatsNew');
  const [routine] = useManageCurrentRoutine();
  const user = { ...usePersonalizableData(), skinType: useUserSkinType(), routine };
  const target = shelfTarget(user);
  const steps = stepsOf(user, {
    isFirstWeek: useIsFirst7d(),
    hasSeenNews,
    shelfCount: useGetShelfCount(),
  });
  const isCompleted = steps.every((step) => step.isCompleted);

  useEffect(() => {
    if (!start) setStart(new Date().toISOString());
  }, [start, setStart]);
  useEffect(() => {
    if (isCompleted) setCompleted(true);
  }, [isCompleted, setCompleted]);

  const open: Record<FirstStep, () => void> = {
    whatsNew() {
      openTour('whatsNew', true);
      setSeenNews(true);
    },
    skinQuiz() {
      simpleClick('onboardingChecklist_retakeQuiz');
      navigate('OnboardingStack', {
        screen: 'OnboardingNextSteps',
        params: { from_home: true, isLast: true },
      });
    },
    personalize: () => navigate('HomeStack', { screen: 'PersonalizeScreen' }),
    shelf() {
      simpleClick('onboardingChecklist_shelf');
      // Nobody photographs a shelf without products, nor one with a hundred.
      if (target !== 0 && target !== 100) navigate('HomeStack', { screen: 'BulkProductAnalyzer' });
    },
    routine() {
      if (routine) navigate('RoutinesStack', { screen: 'RoutineBuilderStack' });
      else navigate('HomeStack', { screen: 'RoutineTemplatesList', params: { showRecommended: true } });
    },
  };

  const isOver = isCompleted || wasCompleted || dayjs().diff(start, 'day') >= daysToTake;
  return isOver ? [] : steps.map(({ step, isCompleted: isDone }) => ({ step, isDone, open: open[step] }));
}
