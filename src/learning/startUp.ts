import { navigateWithRef } from '@/routing/navigationRef';
import type { FeatureStartUp } from '@/routing/featureStartUp';

export const learningStartUp: FeatureStartUp = {
  outgoing: { learningLogs: { load: () => import('./logWrites') } },
  opensFromNotification: {
    navToStory: ({ postId }) =>
      navigateWithRef('ContentStack', { screen: 'ContentStory', params: { postId } }),
  },
};
