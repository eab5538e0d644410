import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { useStore as useSelected } from 'zustand';
import { useShallow } from 'zustand/react/shallow';

import { keepWhileOpen, type AddProductState, type AddProductStore } from './addProductStore';

const AddProductContext = createContext<AddProductStore | null>(null);

interface ProviderProps {
  /** Called once, when the screen is first shown. */
  createStore: () => AddProductStore;
  children: ReactNode;
}

/** Provides the store of one screen to its steps. Its state ends with the screen. */
export function Provider({ createStore, children }: ProviderProps) {
  const [store] = useState(createStore);
  useEffect(() => keepWhileOpen(store), [store]);
  return <AddProductContext value={store}>{children}</AddProductContext>;
}

/** Selects from the store. The component re-renders only when a field of the selection has changed. */
export function useStore<Selected>(select: (state: AddProductState) => Selected): Selected {
  const store = use(AddProductContext);
  if (!store) throw new Error('useStore needs the Provider of an add-product screen above it');
  return useSelected(store, useShallow(select));
}
