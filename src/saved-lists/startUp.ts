import { navigateWithRef } from '@/routing/navigationRef';
import type { FeatureStartUp } from '@/routing/featureStartUp';
import { storage } from '@/platform/storage/storage';
import { queryClient } from '@/server-access/queryClient';
import { dropLostReminders } from '@/saved-products/dropLostReminders';
import { reminderKey } from '@/saved-products/expiryReminder';
import { savedListsQuery, savedProductsQuery } from '@/saved-products/queries';

export const listsStartUp: FeatureStartUp = {
  // Prefetched, because every product's heart needs the saved products, and many of them take a while.
  prefetch: async () => {
    await Promise.all([
      queryClient.prefetchQuery(savedListsQuery()),
      queryClient.prefetchQuery(savedProductsQuery()),
    ]);
    await dropLostReminders();
  },
  outgoing: {
    productNotes: { load: () => import('@/saved-products/saveNotes') },
    newLists: { load: () => import('@/saved-products/listWrites') },
    listEdits: { load: () => import('@/saved-products/listWrites') },
  },
  opensFromNotification: {
    expirationReminders: ({ product }) => {
      if (typeof product !== 'object' || product === null || !('id' in product)) return;
      storage.remove(reminderKey(String(product.id)));
      const params = { listName: 'shelf', fromNotification: product.id };
      navigateWithRef('ProductListsStack', { screen: 'List', params });
    },
  },
};
