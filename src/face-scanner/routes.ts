import { plain } from '@/routing/addressParams';
import type { FeatureRoutes } from '@/routing/featureRoute';
import { lazyScreen } from '@/routing/lazyScreen';

import type { SkinProfileData } from './shownProfile';

export type FaceScannerRoutes = {
  ProfileStack: {
    FaceScanner: { from_onboarding?: boolean; reanalyze?: unknown } | undefined;
    FaceScannerResults:
      | {
          fromOnboarding?: boolean;
          fromSkinQuiz?: boolean;
          reanalyze?: unknown;
          overrideData?: SkinProfileData;
        }
      | undefined;
    FaceScannerComparison: { item?: unknown; userData?: unknown; selectedFromHistory?: boolean } | undefined;
    FaceScannerInstructions: undefined;
    FaceDetector: { region?: string } | undefined;
    FaceScannerHistory: { from_comparison?: boolean } | undefined;
    FaceScannerDisclaimer: undefined;
  };
};

declare module '@/routing/routes' {
  interface FeatureParams {
    'face-scanner': FaceScannerRoutes;
  }
}

export const faceScannerRoutes: FeatureRoutes<FaceScannerRoutes> = {
  ProfileStack: {
    FaceScanner: { title: 'navbar.faceScanner', address: plain },
    FaceScannerResults: {
      screen: lazyScreen(() =>
        import('./screens/FaceScannerResults').then((module) => module.FaceScannerResults),
      ),
      header: 'blurred',
      title: 'navbar.faceScannerResults',
      address: plain,
      preload: 'soon',
    },
    FaceScannerComparison: { title: 'faceScanner.comparisonScan' },
    FaceScannerInstructions: { opens: 'sheetWithoutSwipe', address: plain },
    FaceDetector: { opens: 'sheetWithoutSwipe', header: 'floating' },
    FaceScannerHistory: { opens: 'sheetWithoutSwipe', header: 'floating', address: plain },
    FaceScannerDisclaimer: { opens: 'sheetWithoutSwipe', header: 'floating' },
  },
};
