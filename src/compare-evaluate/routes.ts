import { Platform } from 'react-native';

import { flag, id, plain, text } from '@/app-shell/navigation/addressParams';
import type { FeatureRoutes } from '@/app-shell/navigation/featureRoute';

export type CompareRoutes = {
  ExploreStack: {
    Compare:
      | {
          products?: unknown[];
          product_scans?: unknown[];
          filters?: unknown;
          id?: number;
          listName?: string;
          owner?: string;
          slug?: string;
          dynamicLink?: boolean;
          hideActions?: boolean;
        }
      | undefined;
    CompareSlide: undefined;
  };
  ProductListsStack: {
    CompatibilityMatch: Record<string, unknown> | undefined;
    CompatibilityMatchRoutine: Record<string, unknown> | undefined;
    ProductListEvaluation: Record<string, unknown> | undefined;
    RoutineTimelineScreen: Record<string, unknown> | undefined;
    RoutineGoalsScreen: Record<string, unknown> | undefined;
  };
  RoutinesStack: { CompatibilityScreen: Record<string, unknown> | undefined };
};

const overContent = { headerTransparent: Platform.OS === 'ios' };

export const compareRoutes: FeatureRoutes<CompareRoutes> = {
  ExploreStack: {
    Compare: { title: 'navbar.compare', address: { params: { slug: text, id, dynamicLink: flag } } },
    CompareSlide: { title: 'navbar.recentCompare', address: plain },
  },
  ProductListsStack: {
    CompatibilityMatch: { title: 'navbar.compatibilityMatch' },
    CompatibilityMatchRoutine: { title: 'navbar.compatibilityMatch' },
    ProductListEvaluation: {
      header: 'blurred',
      title: 'navbar.evaluationList',
      address: { params: { listName: text } },
    },
    RoutineTimelineScreen: { opens: 'sheet', options: overContent },
    RoutineGoalsScreen: { opens: 'sheet', options: overContent },
  },
  RoutinesStack: { CompatibilityScreen: { opens: 'sheetWithoutSwipe' } },
};
