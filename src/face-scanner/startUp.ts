import type { FeatureStartUp } from '@/routing/featureStartUp';

import { RescanReminder } from './rescanReminder';

export const faceScannerStartUp: FeatureStartUp = {
  KeepInStep: RescanReminder,
  outgoing: { faceAnalyses: { load: () => import('./faceAnalyses') } },
};
