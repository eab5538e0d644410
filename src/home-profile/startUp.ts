import type { FeatureStartUp } from '@/routing/featureStartUp';

export const profileStartUp: FeatureStartUp = {
  outgoing: {
    feedback: { load: () => import('./feedbacks') },
    profileAnswers: { load: () => import('@/account/keepAnswer') },
  },
};
