import type { FeatureStartUp } from '@/routing/featureStartUp';

export const profileStartUp: FeatureStartUp = {
  outgoing: {
    feedback: { load: () => import('./feedbacks') },
    profileLists: { load: () => import('@/account/changeProfileList') },
    profileAnswers: { load: () => import('@/account/keepAnswer') },
  },
};
