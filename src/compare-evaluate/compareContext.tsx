import { useQuery } from '@tanstack/react-query';
import { createContext, use, useEffect, useMemo, useState, type ReactNode } from 'react';
import { useStore } from 'zustand';

import { useUserDetails } from '@/account/userHooks';
import { ingredientEffects } from '@/product-knowledge/ingredients/ingredientEffects';
import { specialIngredientsDict } from '@/product-knowledge/ingredients/ingredientUsage';
import { useCardWarningOf } from '@/product-match/useProductMatch';
import { specialIngredientsQuery } from '@/server-access/referenceQueries';

import { compareItem, type ComparedItem } from './comparedItem';
import type { CompareState, CompareStore } from './compareStore';

const StoreContext = createContext<CompareStore | null>(null);
const ItemsContext = createContext<readonly ComparedItem[]>([]);

interface CompareProviderProps {
  createStore: () => CompareStore;
  /** Whether only some rows are shown. Such a comparison is neither saved nor logged. */
  isGlance: boolean;
  children: ReactNode;
}

/** The state of one comparison, which ends with its screen, whatever way that is left. */
export function CompareProvider({ createStore, isGlance, children }: CompareProviderProps) {
  const [store] = useState(createStore);
  const records = useStore(store, (state) => state.items);
  const { skinType, skinConcerns } = useUserDetails();
  const { data: table } = useQuery(specialIngredientsQuery());
  const cardWarningOf = useCardWarningOf();
  const items = useMemo(
    () =>
      records.map((record) => {
        const item = compareItem(record, { skinType, skinConcerns }, (names) =>
          ingredientEffects(specialIngredientsDict(names, table)),
        );
        return { ...item, warning: cardWarningOf(item) };
      }),
    [records, skinType, skinConcerns, table, cardWarningOf],
  );
  useEffect(() => (isGlance ? undefined : () => void store.getState().leave()), [store, isGlance]);
  return (
    <StoreContext value={store}>
      <ItemsContext value={items}>{children}</ItemsContext>
    </StoreContext>
  );
}

export function useCompareContext<Selected>(select: (state: CompareState) => Selected): Selected {
  const store = use(StoreContext);
  if (!store) throw new Error('useCompareContext must be used within a CompareProvider');
  return useStore(store, select);
}

/** The compared products, judged for the user. */
export const useComparedItems = () => use(ItemsContext);
