import type { FeatureStartUp } from '@/routing/featureStartUp';

export const scanningStartUp: FeatureStartUp = {};
