import { createStoreContext } from '@/routing/createStoreContext';

import type { PairStore } from './pairStore';

/** One table's products, for its cells and the explanation of a pair. */
export const { Provider, useStore } = createStoreContext<PairStore>();
