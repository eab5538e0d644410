import { plain, record } from '@/routing/addressParams';
import type { FeatureRoutes } from '@/routing/featureRoute';
import { lazyScreen } from '@/routing/lazyScreen';
import type { FaceScan } from '@/server-access/endpoints/faceScans';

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
    FaceScannerComparison:
      | {
          /** A stored comparison; after a reload only its id. */
          item?: FaceScan | Pick<FaceScan, 'id'>;
          /** The photos to compare with the newest scan, by their addresses, and their day. */
          userData?: { photos: string[]; date: string };
          selectedFromHistory?: boolean;
        }
      | undefined;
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
    FaceScanner: {
      screen: lazyScreen(() => import('./screens/FaceScanner').then((module) => module.FaceScanner)),
      title: 'navbar.faceScanner',
      address: plain,
    },
    FaceScannerResults: {
      screen: lazyScreen(() =>
        import('./screens/FaceScannerResults').then((module) => module.FaceScannerResults),
      ),
      header: 'blurred',
      title: 'navbar.faceScannerResults',
      address: plain,
      preload: 'soon',
    },
    FaceScannerComparison: {
      screen: lazyScreen(() =>
        import('./screens/FaceScannerComparison').then((module) => module.FaceScannerComparison),
      ),
      title: 'faceScanner.comparisonScan',
      address: { params: { item: record } },
    },
    FaceScannerInstructions: {
      screen: lazyScreen(() =>
        import('./screens/FaceScannerInstructions').then((module) => module.FaceScannerInstructions),
      ),
      opens: 'sheetWithoutSwipe',
      address: plain,
    },
    FaceDetector: {
      screen: lazyScreen(() => import('./screens/FaceDetector').then((module) => module.FaceDetector)),
      opens: 'sheetWithoutSwipe',
      header: 'clear',
    },
    FaceScannerHistory: {
      screen: lazyScreen(() =>
        import('./screens/FaceScannerHistory').then((module) => module.FaceScannerHistory),
      ),
      opens: 'sheetWithoutSwipe',
      header: 'floating',
      address: plain,
    },
    FaceScannerDisclaimer: {
      screen: lazyScreen(() =>
        import('./screens/FaceScannerDisclaimer').then((module) => module.FaceScannerDisclaimer),
      ),
      opens: 'sheetWithoutSwipe',
      header: 'floating',
      address: plain,
    },
  },
};
