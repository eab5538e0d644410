import { navigateWithRef } from '@/routing/navigationRef';
import type { FeatureStartUp } from '@/routing/featureStartUp';

export const detailsStartUp: FeatureStartUp = {
  outgoing: { mistakes: { load: () => import('./sendMistake') } },
  opensFromNotification: {
    navToProduct: ({ product }) =>
      navigateWithRef('ExploreStack', { screen: 'ProductDetails', params: { item: { id: product } } }),
  },
};
