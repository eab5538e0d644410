import { plain } from '@/app-shell/navigation/addressParams';
import type { FeatureRoutes } from '@/app-shell/navigation/featureRoute';
import { lazyScreen } from '@/app-shell/navigation/lazyScreen';

export type RoutineRoutes = {
  RoutinesStack: {
    NewRoutine: undefined;
    RoutineBuilderStack: { routine_id?: number; goBack?: boolean } | undefined;
    AddProductsScreen: Record<string, unknown> | undefined;
    /** How one product of the routine is used. */
    ProductDetails: Record<string, unknown>;
    ReorderRoutineScreen: undefined;
    RoutinePreviewScreen: Record<string, unknown> | undefined;
    RoutineSettings: undefined;
    AddKelvraProducts: { routine_id: number };
  };
};

const RoutineSettings = lazyScreen(() =>
  import('./screens/RoutineSettings').then((module) => module.RoutineSettings),
);

export const routineRoutes: FeatureRoutes<RoutineRoutes> = {
  RoutinesStack: {
    NewRoutine: { address: plain },
    RoutineBuilderStack: { options: { title: 'Routine Builder' }, address: plain },
    AddProductsScreen: { opens: 'sheetWithoutSwipe', ground: '$backgroundElevated' },
    ProductDetails: { opens: 'sheetWithoutSwipe' },
    ReorderRoutineScreen: { opens: 'sheetWithoutSwipe' },
    RoutinePreviewScreen: { opens: 'sheetWithoutSwipe' },
    RoutineSettings: {
      screen: RoutineSettings,
      opens: 'sheetWithoutSwipe',
      header: 'floating',
      address: plain,
    },
    AddKelvraProducts: { opens: 'sheetWithoutSwipe' },
  },
};
