import { storage } from '@/platform/storage/storage';
import { storeReview } from '@/platform/store-review/storeReview';

const askedInPlayer = 'routinePlayerReview';

/**
 * Asks for a review in the app's store, and tells whether this device can. The routine player is used daily, and asks
 * only once.
 */
export function useAppStoreReview(source?: string) {
  return async (): Promise<boolean> => {
    const isPlayer = source === 'routinePlayer';
    if (isPlayer && storage.getBoolean(askedInPlayer)) return true;
    try {
      if (!(await storeReview.available())) return false;
      await storeReview.request();
      if (isPlayer) storage.set(askedInPlayer, true);
      return true;
    } catch (error) {
      console.warn('Cannot ask for a review:', error);
      return false;
    }
  };
}
