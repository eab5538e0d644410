import type { FeatureStartUp } from '@/routing/featureStartUp';

export const profileStartUp: FeatureStartUp = {};
