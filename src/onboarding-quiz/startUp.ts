import type { FeatureStartUp } from '@/app-shell/start-up/featureStartUp';

import { WalkthroughSync } from './parts/WalkthroughSync';

export const onboardingStartUp: FeatureStartUp = { KeepInStep: WalkthroughSync };
