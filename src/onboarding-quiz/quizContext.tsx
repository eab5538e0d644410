import { createStoreContext } from '@/routing/createStoreContext';

import type { QuizStore } from './quizStore';

/** One run of the skin quiz. */
export const { Provider, useStore, useStoreApi: useQuiz } = createStoreContext<QuizStore>();
