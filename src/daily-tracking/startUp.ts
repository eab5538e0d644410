import type { FeatureStartUp } from '@/routing/featureStartUp';

export const trackingStartUp: FeatureStartUp = {
  outgoing: {
    dailyLogs: { load: () => import('./logWrites') },
    photos: { load: () => import('./photoWrites') },
  },
};
