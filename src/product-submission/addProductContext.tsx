import { createStoreContext } from '@/routing/createStoreContext';

import { keepWhileOpen, type AddProductStore } from './addProductStore';

/** One submission, for the steps of its screen. */
export const { Provider, useStore } = createStoreContext<AddProductStore>(keepWhileOpen);
