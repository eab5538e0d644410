import { createContext, type ReactNode, use, useState } from 'react';
import { useStore as useSelected } from 'zustand';

import type { QuizState, QuizStore } from './quizStore';

const QuizContext = createContext<QuizStore | null>(null);

interface ProviderProps {
  /** Runs once, when the screens first show. */
  createStore: () => QuizStore;
  children: ReactNode;
}

/** Hands one run of the skin quiz to all screens that belong to it. */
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
