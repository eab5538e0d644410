import type { FeatureStartUp } from '@/routing/featureStartUp';

export const faceScannerStartUp: FeatureStartUp = {
  outgoing: { faceAnalyses: { load: () => import('./faceAnalyses') } },
};
