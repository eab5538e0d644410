import type { FeatureStartUp } from '@/routing/featureStartUp';
import { WalkthroughSync } from '@/tours/WalkthroughSync';

export const onboardingStartUp: FeatureStartUp = {
  KeepInStep: WalkthroughSync,
  outgoing: { skinQuizResults: { load: () => import('./quizResults') } },
};
