import { createStoreContext } from '@/routing/createStoreContext';

import { keepWhileOpen, type AnalyzerState, type AnalyzerStore } from './analyzerStore';

/** One photo or list to analyse, for the boxes of its screen. */
export const { Provider, useStore } = createStoreContext<AnalyzerStore>((store) => {
  void store.getState().readPhoto();
  return keepWhileOpen(store);
});

/** Whether the text is long enough for an ingredient list. */
export const hasEnoughText = ({ data }: AnalyzerState) => data.ingredients.trim().length > 3;
