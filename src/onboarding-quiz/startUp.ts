import type { FeatureStartUp } from '@/routing/featureStartUp';

import { WalkthroughManager } from '@/tours/parts/WalkthroughManager';

export const onboardingStartUp: FeatureStartUp = { KeepInStep: WalkthroughManager };
