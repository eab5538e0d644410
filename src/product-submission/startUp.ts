import type { FeatureStartUp } from '@/routing/featureStartUp';

export const submissionStartUp: FeatureStartUp = {};
