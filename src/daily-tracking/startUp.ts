import type { FeatureStartUp } from '@/app-shell/start-up/featureStartUp';

import { TrackingInStep } from './parts/TrackingInStep';

export const trackingStartUp: FeatureStartUp = { KeepInStep: TrackingInStep };
