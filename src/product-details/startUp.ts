import { navigateWithRef } from '@/app-shell/navigation/navigationRef';
import type { FeatureStartUp } from '@/app-shell/start-up/featureStartUp';

export const detailsStartUp: FeatureStartUp = {
  opensFromNotification: {
    navToProduct: ({ product }) =>
      navigateWithRef('ExploreStack', { screen: 'ProductDetails', params: { item: { id: product } } }),
  },
};
