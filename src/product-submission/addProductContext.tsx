import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { useStore as useSelected } from 'zustand';
import { useShallow } from 'zustand/react/shallow';

import { keepWhileOpen, type AddProductState, type AddProductStore } from './addProductStore';

const AddProductContext = createContext<AddProductStore | null>(null);

interface ProviderProps {
  /** Runs once, when the screen first shows. */
  createStore: () => AddProductStore;
  children: ReactNode;
}

/** Hands the store of one screen to its steps; what was entered goes with the screen. */
export function Provider({ createStore, children }: ProviderProps) {
  const [store] = useState(createStore);
  useEffect(() => keepWhileOpen(store), [store]);
  return <AddProductContext value={store}>{children}</AddProductContext>;
}

/** Shown again when what was selected has changed, field by field. */
export function useStore<Selected>(select: (state: AddProductState) => Selected): Selected {
  const store = use(AddProductContext);
  if (!store) throw new Error('useStore needs the Provider of an add-product screen above it');
  return useSelected(store, useShallow(select));
}
