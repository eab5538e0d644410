import { navigateWithRef } from '@/app-shell/navigation/navigationRef';
import type { FeatureStartUp } from '@/app-shell/start-up/featureStartUp';

export const learningStartUp: FeatureStartUp = {
  opensFromNotification: {
    navToStory: ({ postId }) =>
      navigateWithRef('ContentStack', { screen: 'ContentStory', params: { postId } }),
  },
};
