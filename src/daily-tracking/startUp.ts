import type { FeatureStartUp } from '@/routing/featureStartUp';

export const trackingStartUp: FeatureStartUp = {
  outgoing: {
    dailyLogs: { load: () => import('./logWrites'), formerKey: 'unsentLogs' },
    photos: { load: () => import('./photoWrites'), formerKey: 'photosUnderway' },
  },
};
