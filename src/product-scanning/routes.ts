import { plain, text } from '@/app-shell/navigation/addressParams';
import type { FeatureRoutes } from '@/app-shell/navigation/featureRoute';

export type ScanningRoutes = {
  HomeStack: { BulkProductAnalyzer: { fromShelf?: boolean } | undefined };
  ExploreStack: {
    UniversalScanner: undefined;
    ProductScanHelp: undefined;
    IngredientAnalyzer:
      { photoUri?: string; base64?: string; pasted?: string; fromOnboarding?: boolean } | undefined;
    AddProductToDB:
      | { itemProduct?: unknown; name?: string; brand?: string; ean?: string; ingredients?: string }
      | undefined;
  };
};

export const scanningRoutes: FeatureRoutes<ScanningRoutes> = {
  HomeStack: { BulkProductAnalyzer: { title: 'shelfAnalyzer.title', address: plain } },
  ExploreStack: {
    UniversalScanner: { title: 'homeShortcuts.scan', address: plain },
    ProductScanHelp: { opens: 'sheet', address: plain },
    IngredientAnalyzer: { title: 'scanScreen.mainTitle', address: plain },
    AddProductToDB: {
      opens: 'closablePage',
      // What was entered is lost when it is left.
      asksBeforeClosing: 'globalModals.addProductToDbNavBack',
      address: { params: { ean: text } },
    },
  },
};
