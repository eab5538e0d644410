import type { FeatureStartUp } from '@/app-shell/start-up/featureStartUp';

export const searchStartUp: FeatureStartUp = {
  prefetch: async () => (await import('./queries')).prefetchAllBrands(),
};
