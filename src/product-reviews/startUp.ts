import type { FeatureStartUp } from '@/routing/featureStartUp';

export const reviewStartUp: FeatureStartUp = {
  outgoing: { reviews: { load: () => import('./reviewWrites') } },
};
