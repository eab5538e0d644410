import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { useStore as useSelected, type ExtractState, type StoreApi } from 'zustand';
import { useShallow } from 'zustand/react/shallow';

interface ProviderProps<Store> {
  /** Called once, when the screen is first shown. */
  createStore: () => Store;
  children: ReactNode;
}

/**
 * A store that the parts of one screen share, and that ends with the screen. `whileOpen` runs when the screen opens,
 * and what it returns when the screen closes.
 */
export function createStoreContext<Store extends StoreApi<unknown>>(
  whileOpen?: (store: Store) => () => void,
) {
  const StoreContext = createContext<Store | null>(null);

  function Provider({ createStore, children }: ProviderProps<Store>) {
    const [store] = useState(createStore);
    useEffect(() => whileOpen?.(store), [store]);
    return <StoreContext value={store}>{children}</StoreContext>;
  }

  /** The store itself, for event handlers that read it or call its actions. */
  function useStoreApi(): Store {
    const store = use(StoreContext);
    if (!store) throw new Error('The store of a screen is read outside its Provider');
    return store;
  }

  /** Selects from the store. The component re-renders only when a field of the selection has changed. */
  const useStore = <Selected,>(select: (state: ExtractState<Store>) => Selected): Selected =>
    useSelected(useStoreApi(), useShallow(select));

  return { Provider, useStore, useStoreApi };
}
