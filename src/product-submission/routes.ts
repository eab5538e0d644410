import { plain, text } from '@/routing/addressParams';
import type { FeatureRoutes } from '@/routing/featureRoute';
import { lazyScreen } from '@/routing/lazyScreen';

import type { AddProductParams } from './addedProduct';

export type SubmissionRoutes = {
  ProductListsStack: { SubmittedProducts: undefined };
  ExploreStack: { AddProductToDB: AddProductParams | undefined };
};

declare module '@/routing/routes' {
  interface FeatureParams {
    'product-submission': SubmissionRoutes;
  }
}

export const submissionRoutes: FeatureRoutes<SubmissionRoutes> = {
  ProductListsStack: {
    SubmittedProducts: {
      screen: lazyScreen(() =>
        import('./screens/SubmittedProducts').then((module) => module.SubmittedProducts),
      ),
      title: 'submitted',
      address: plain,
    },
  },
  ExploreStack: {
    AddProductToDB: {
      screen: lazyScreen(() => import('./screens/AddProductNav').then((module) => module.AddProductNav)),
      opens: 'closablePage',
      address: { params: { ean: text } },
    },
  },
};
