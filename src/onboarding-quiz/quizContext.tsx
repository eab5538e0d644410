import { createContext, type ReactNode, use, useState } from 'react';
import { useStore as useSelected } from 'zustand';

import type { QuizState, QuizStore } from './quizStore';

const QuizContext = createContext<QuizStore | null>(null);

interface ProviderProps {
  /** Creates the quiz's store. Called once, on the first render. */
  createStore: () => QuizStore;
  children: ReactNode;
}

/** Provides the store of the skin quiz to the components below. */
export function Provider({ createStore, children }: ProviderProps) {
  const [quiz] = useState(createStore);
  return <QuizContext value={quiz}>{children}</QuizContext>;
}

export function useQuiz(): QuizStore {
  const quiz = use(QuizContext);
  if (!quiz) throw new Error('A screen of the skin quiz needs its Provider above it');
  return quiz;
}

export const useStore = <Selected,>(select: (quiz: QuizState) => Selected): Selected =>
  useSelected(useQuiz(), select);
