import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { useStore as useSelected } from 'zustand';
import { useShallow } from 'zustand/react/shallow';

import { keepWhileOpen, type AnalyzerState, type AnalyzerStore } from './analyzerStore';

const AnalyzerContext = createContext<AnalyzerStore | null>(null);

interface ProviderProps {
  /** Runs once, when the screen first shows. */
  createStore: () => AnalyzerStore;
  children: ReactNode;
}

/** Hands the store of one analyzer screen to its boxes. */
export function Provider({ createStore, children }: ProviderProps) {
  const [store] = useState(createStore);
  useEffect(() => void store.getState().readPhoto(), [store]);
  useEffect(() => keepWhileOpen(store), [store]);
  return <AnalyzerContext value={store}>{children}</AnalyzerContext>;
}

/** Shown again when what was selected has changed, field by field. */
export function useStore<Selected>(select: (state: AnalyzerState) => Selected): Selected {
  const store = use(AnalyzerContext);
  if (!store) throw new Error('useStore needs the Provider of an analyzer screen above it');
  return useSelected(store, useShallow(select));
}

/** Less is no ingredient list. */
export const hasEnoughText = ({ data }: AnalyzerState) => data.ingredients.trim().length > 3;
