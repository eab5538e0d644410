import { onboardingContext } from '@/onboarding-quiz/quizStore';
import { press } from '@/onboarding-quiz/testPresses';

import { partialQuizUpdate } from './partialQuizUpdate';

const stored = {
  skinType: 'dry',
  skinConcerns: ['concern_eczema', 'concern_redness', 'concern_pores', 'concern_sensitized'],
};

test('the quiz takes back only what its answers speak against', () => {
  const quiz = onboardingContext();
  expect(partialQuizUpdate(quiz.getState(), stored)).toEqual(stored);

  press(quiz, 'oiliness', [1, 3, 3]);
  press(quiz, 'sensitivity', [3, 2, 2]);
  expect(partialQuizUpdate(quiz.getState(), stored)).toEqual({
    skinType: 'dry',
    skinConcerns: ['concern_eczema', 'concern_pores', 'concern_sensitized', 'concern_sensitive_skin'],
  });
});
