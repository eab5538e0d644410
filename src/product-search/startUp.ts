import type { FeatureStartUp } from '@/routing/featureStartUp';

export const searchStartUp: FeatureStartUp = {
  prefetch: async () => (await import('./queries')).prefetchAllBrands(),
};
