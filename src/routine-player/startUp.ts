import type { FeatureStartUp } from '@/app-shell/start-up/featureStartUp';

export const playerStartUp: FeatureStartUp = {};
