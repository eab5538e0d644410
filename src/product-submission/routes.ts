import { plain, text } from '@/routing/addressParams';
import type { FeatureRoutes } from '@/routing/featureRoute';

export type SubmissionRoutes = {
  ProductListsStack: { SubmittedProducts: undefined };
  ExploreStack: {
    AddProductToDB:
      | {
          itemProduct?: unknown;
          name?: string;
          brand?: string;
          ean?: string;
          ingredients?: string;
          photoFront?: string;
          photoBack?: string;
          /** The record of a barcode that leads to no product yet. */
          db_ean?: number | null;
        }
      | undefined;
  };
};

declare module '@/routing/routes' {
  interface FeatureParams {
    'product-submission': SubmissionRoutes;
  }
}

export const submissionRoutes: FeatureRoutes<SubmissionRoutes> = {
  ProductListsStack: { SubmittedProducts: { title: 'submitted', address: plain } },
  ExploreStack: {
    AddProductToDB: {
      opens: 'closablePage',
      // What was entered is lost when it is left.
      asksBeforeClosing: 'globalModals.addProductToDbNavBack',
      address: { params: { ean: text } },
    },
  },
};
