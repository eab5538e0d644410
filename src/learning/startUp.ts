import { navigateWithRef } from '@/routing/navigationRef';
import type { FeatureStartUp } from '@/routing/featureStartUp';

export const learningStartUp: FeatureStartUp = {
  opensFromNotification: {
    navToStory: ({ postId }) =>
      navigateWithRef('ContentStack', { screen: 'ContentStory', params: { postId } }),
  },
};
