import type { FeatureStartUp } from '@/routing/featureStartUp';

export const playerStartUp: FeatureStartUp = {};
