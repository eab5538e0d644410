import type { FeatureStartUp } from '@/app-shell/start-up/featureStartUp';

import { WalkthroughManager } from './parts/WalkthroughManager';

export const onboardingStartUp: FeatureStartUp = { KeepInStep: WalkthroughManager };
