import type { FeatureStartUp } from '@/app-shell/start-up/featureStartUp';

import { CurrentRoutine } from './parts/CurrentRoutine';

export const routineStartUp: FeatureStartUp = { KeepInStep: CurrentRoutine };
