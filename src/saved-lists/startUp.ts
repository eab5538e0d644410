import { navigateWithRef } from '@/app-shell/navigation/navigationRef';
import type { FeatureStartUp } from '@/app-shell/start-up/featureStartUp';
import { storage } from '@/platform/storage/storage';

import { reminderKey } from './expiryReminder';

export const listsStartUp: FeatureStartUp = {
  opensFromNotification: {
    expirationReminders: ({ product }) => {
      if (typeof product !== 'object' || product === null || !('id' in product)) return;
      storage.remove(reminderKey(String(product.id)));
      const params = { listName: 'shelf', fromNotification: product.id };
      navigateWithRef('ProductListsStack', { screen: 'List', params });
    },
  },
};
