import { createContext, use, useState, type ReactNode } from 'react';
import { useStore as useSelected } from 'zustand';

import type { PairState, PairStore } from './pairStore';

const PairContext = createContext<PairStore | null>(null);

interface ProviderProps {
  /** Called once, when the table is first shown. */
  createStore: () => PairStore;
  children: ReactNode;
}

/** Hands one table's products to its cells and to the explanation of a pair. */
export function Provider({ createStore, children }: ProviderProps) {
  const [store] = useState(createStore);
  return <PairContext value={store}>{children}</PairContext>;
}

export function useStore<Selected>(select: (state: PairState) => Selected): Selected {
  const store = use(PairContext);
  if (!store) throw new Error('useStore needs the Provider of a compatibility table above it');
  return useSelected(store, select);
}
