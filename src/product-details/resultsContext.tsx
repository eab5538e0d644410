import { createStoreContext } from '@/routing/createStoreContext';

import type { ResultsStore } from './resultsStore';

/** One product, for the cards and sheets of its screen. */
export const { Provider, useStore } = createStoreContext<ResultsStore>();
