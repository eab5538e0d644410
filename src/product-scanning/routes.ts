import { flag, plain } from '@/routing/addressParams';
import type { FeatureRoutes } from '@/routing/featureRoute';
import { lazyScreen } from '@/routing/lazyScreen';

export interface AnalyzerParams {
  /** The address of a photo that was taken on another screen. */
  photoUri?: string;
  /** The data of the photo, for text recognition; removed from the route once they are read. */
  base64?: string;
  /** An ingredient list; a single blank opens an empty field for one. */
  pasted?: string;
  /** Whether the result is put on the shelf, as in the onboarding. */
  fromOnboarding?: boolean;
  scanMode?: 'scan' | 'saveScan';
}

export type ScanningRoutes = {
  HomeStack: { BulkProductAnalyzer: { fromShelf?: boolean } | undefined };
  ExploreStack: {
    UniversalScanner: undefined;
    ProductScanHelp: undefined;
    IngredientAnalyzer: AnalyzerParams | undefined;
  };
};

declare module '@/routing/routes' {
  interface FeatureParams {
    'product-scanning': ScanningRoutes;
  }
}

export const scanningRoutes: FeatureRoutes<ScanningRoutes> = {
  HomeStack: {
    BulkProductAnalyzer: {
      screen: lazyScreen(() =>
        import('./screens/BulkProductAnalyzer').then((module) => module.BulkProductAnalyzer),
      ),
      title: 'shelfAnalyzer.title',
      address: { params: { fromShelf: flag } },
    },
  },
  ExploreStack: {
    UniversalScanner: {
      screen: lazyScreen(() =>
        import('./screens/UniversalScanner').then((module) => module.UniversalScanner),
      ),
      title: 'homeShortcuts.scan',
      address: plain,
    },
    ProductScanHelp: {
      screen: lazyScreen(() => import('./screens/ProductScanHelp').then((module) => module.ProductScanHelp)),
      opens: 'sheet',
      address: plain,
    },
    IngredientAnalyzer: {
      screen: lazyScreen(() =>
        import('./screens/IngredientAnalyzer').then((module) => module.IngredientAnalyzer),
      ),
      title: 'scanScreen.mainTitle',
      address: plain,
    },
  },
};
