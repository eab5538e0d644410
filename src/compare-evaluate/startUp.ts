import type { FeatureStartUp } from '@/routing/featureStartUp';

export const compareStartUp: FeatureStartUp = {
  outgoing: { comparedItems: { load: () => import('./comparedLists') } },
};
