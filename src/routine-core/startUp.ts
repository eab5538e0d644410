import type { FeatureStartUp } from '@/routing/featureStartUp';
import { queryClient } from '@/server-access/queryClient';
import { specialIngredientsQuery } from '@/server-access/referenceQueries';

import { CurrentRoutine } from './parts/CurrentRoutine';

export const routineStartUp: FeatureStartUp = {
  prefetch: () => queryClient.prefetchQuery(specialIngredientsQuery()),
  KeepInStep: CurrentRoutine,
  outgoing: {
    routineEdits: { load: () => import('./store/routineEdits') },
    routineMarks: { load: () => import('./logs/markWrites') },
    routineNames: { load: () => import('./routineWrites') },
  },
};
