import type { FeatureStartUp } from '@/routing/featureStartUp';
import { WalkthroughManager } from '@/tours/WalkthroughManager';

export const onboardingStartUp: FeatureStartUp = { KeepInStep: WalkthroughManager };
