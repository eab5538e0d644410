import { Provider } from '@/onboarding-quiz/quizContext';
import { resumeQuiz } from '@/onboarding-quiz/unfinishedQuiz';

import { createAreaStack } from './AreaStack';

const Stack = createAreaStack('OnboardingStack', 'Onboarding');

/** All screens of the onboarding share one run of the skin quiz. */
export const OnboardingNav = () => (
  <Provider createStore={resumeQuiz}>
    <Stack />
  </Provider>
);
