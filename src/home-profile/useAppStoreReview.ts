import { storage } from '@/platform/storage/storage';
import { storeReview } from '@/platform/store-review/storeReview';

const askedInPlayer = 'routinePlayerReview';

/** Asks for a review in the app's store, where there is one. The player, which is used daily, asks only once. */
export function useAppStoreReview(source?: string) {
  return async () => {
    const isPlayer = source === 'routinePlayer';
    if (isPlayer && storage.getBoolean(askedInPlayer)) return;
    try {
      if (!(await storeReview.available())) return;
      await storeReview.request();
      if (isPlayer) storage.set(askedInPlayer, true);
    } catch (error) {
      console.warn('Cannot ask for a review:', error);
    }
  };
}
