import { id, plain } from '@/routing/addressParams';
import type { FeatureRoutes } from '@/routing/featureRoute';
import { lazyScreen } from '@/routing/lazyScreen';

import type { ScheduleEditorParams } from './schedule/scheduleEditorParams';

export type RoutineRoutes = {
  RoutinesStack: {
    NewRoutine: undefined;
    /** Shows the current routine without an id; with `goBack`, the builder closes itself at once. */
    RoutineBuilderStack: { routine_id?: number; goBack?: boolean } | undefined;
    /** How many products the routine has already. */
    AddProductsScreen: { product_index?: number } | undefined;
    /** How one product of the routine is used. */
    ProductDetails: ScheduleEditorParams;
    ReorderRoutineScreen: undefined;
    RoutinePreviewScreen: undefined;
    /** The settings of a routine, without an id of the current one. */
    RoutineSettings: { routine_id?: number } | undefined;
    AddKelvraProducts: { routine_id: number };
  };
};

declare module '@/routing/routes' {
  interface FeatureParams {
    'routine-core': RoutineRoutes;
  }
}

export const routineRoutes: FeatureRoutes<RoutineRoutes> = {
  RoutinesStack: {
    NewRoutine: {
      screen: lazyScreen(() => import('./screens/NewRoutine').then((module) => module.NewRoutine)),
      address: plain,
    },
    RoutineBuilderStack: {
      screen: lazyScreen(() =>
        import('./screens/RoutineBuilderStack').then((module) => module.RoutineBuilderStack),
      ),
      title: 'walkthrough.routine_builder.title',
      address: { params: { routine_id: id } },
    },
    AddProductsScreen: {
      screen: lazyScreen(() =>
        import('./screens/AddProductsScreen').then((module) => module.AddProductsScreen),
      ),
      opens: 'sheetWithoutSwipe',
    },
    ProductDetails: {
      screen: lazyScreen(() => import('./screens/ProductDetails').then((module) => module.ProductDetails)),
      opens: 'sheetWithoutSwipe',
    },
    ReorderRoutineScreen: {
      screen: lazyScreen(() =>
        import('./screens/ReorderRoutineScreen').then((module) => module.ReorderRoutineScreen),
      ),
      opens: 'sheetWithoutSwipe',
    },
    RoutinePreviewScreen: {
      screen: lazyScreen(() => import('./screens/PreviewScreen').then((module) => module.PreviewScreen)),
      opens: 'sheetWithoutSwipe',
    },
    RoutineSettings: {
      screen: lazyScreen(() => import('./screens/RoutineSettings').then((module) => module.RoutineSettings)),
      opens: 'sheetWithoutSwipe',
      header: 'floating',
      address: { params: { routine_id: id } },
    },
    AddKelvraProducts: {
      screen: lazyScreen(() =>
        import('./screens/AddKelvraProducts').then((module) => module.AddKelvraProducts),
      ),
      opens: 'sheetWithoutSwipe',
    },
  },
};
