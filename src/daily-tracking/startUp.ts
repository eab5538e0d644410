import type { FeatureStartUp } from '@/routing/featureStartUp';

import { TrackingInStep } from './parts/TrackingInStep';

export const trackingStartUp: FeatureStartUp = { KeepInStep: TrackingInStep };
