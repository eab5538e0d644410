import { createContext, type ReactNode, use, useState } from 'react';
import { useStore as useSelected } from 'zustand';

import type { ResultsState, ResultsStore } from './resultsStore';

const ResultsContext = createContext<ResultsStore | null>(null);

interface ProviderProps {
  /** Creates the store when the product screen is first rendered. */
  createStore: () => ResultsStore;
  children: ReactNode;
}

/** Hands one product's store to the cards and sheets of its screen. */
export function Provider({ createStore, children }: ProviderProps) {
  const [store] = useState(createStore);
  return <ResultsContext value={store}>{children}</ResultsContext>;
}

export function useStore<Selected>(select: (state: ResultsState) => Selected): Selected {
  const store = use(ResultsContext);
  if (!store) throw new Error('useStore needs the Provider of a product screen above it');
  return useSelected(store, select);
}
