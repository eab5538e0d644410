import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { useStore as useSelected } from 'zustand';
import { useShallow } from 'zustand/react/shallow';

import { keepWhileOpen, type AnalyzerState, type AnalyzerStore } from './analyzerStore';

const AnalyzerContext = createContext<AnalyzerStore | null>(null);

interface ProviderProps {
  /** Called once, when the screen is first shown. */
  createStore: () => AnalyzerStore;
  children: ReactNode;
}

/** Provides the store of one analyzer screen to its boxes. */
export function Provider({ createStore, children }: ProviderProps) {
  const [store] = useState(createStore);
  useEffect(() => void store.getState().readPhoto(), [store]);
  useEffect(() => keepWhileOpen(store), [store]);
  return <AnalyzerContext value={store}>{children}</AnalyzerContext>;
}

/** Selects from the store. The component re-renders only when a field of the selection has changed. */
export function useStore<Selected>(select: (state: AnalyzerState) => Selected): Selected {
  const store = use(AnalyzerContext);
  if (!store) throw new Error('useStore needs the Provider of an analyzer screen above it');
  return useSelected(store, useShallow(select));
}

/** Whether the text is long enough for an ingredient list. */
export const hasEnoughText = ({ data }: AnalyzerState) => data.ingredients.trim().length > 3;
