import type { FeatureStartUp } from '@/routing/featureStartUp';

export const compareStartUp: FeatureStartUp = {};
