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

/** When the steps were first shown; a week later they are gone. */
export const firstStepsStart = 'onboardingScroll';
export const firstStepsDone = 'app.onboardingCompleted_May';
const daysToTake = 7;

/** What a new user should still do and how to get there; no steps when that is over. */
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
      // Without products, or with a whole shop of them, nobody photographs a shelf.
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
