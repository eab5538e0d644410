import { Platform } from 'react-native';

import { flag, id, json, plain, text } from '@/routing/addressParams';
import type { FeatureRoutes } from '@/routing/featureRoute';
import { lazyScreen } from '@/routing/lazyScreen';
import type { EffectEntry } from '@/product-knowledge/ingredients/expectedEffects';
import type { CompatibilityEntry } from '@/product-knowledge/ingredients/ingredientCompatibility';
import type { GoalLists } from '@/product-knowledge/skin/skinGoals';
import type { ComparedList } from '@/server-access/endpoints/comparisons';

import type { ComparedRecord } from './comparedItem';
import type { ComparisonAspect } from './comparisonSections';
import type { EvaluatedProduct } from './evaluation';
import type { GoalScores } from './generateAdvice';
import type { ProductOrScan } from './productsToCompare';

export type CompareRoutes = {
  ExploreStack: {
    /** Products to compare, a saved comparison as it stands, or the `slug` of one. */
    Compare:
      | (Partial<Pick<ComparedList, 'id' | 'listName' | 'slug' | 'owner' | 'dynamicLink'>> & {
          products?: readonly ComparedRecord[];
          product_scans?: readonly ComparedRecord[];
          filters?: { type: ComparisonAspect };
          hideActions?: boolean;
          /** The ids of the products that are compared now, from which a reloaded page starts. */
          compared?: unknown;
        })
      | undefined;
    CompareSlide: undefined;
  };
  ProductListsStack: {
    /** With a list's name, the first of the products is compared with those on the list. */
    CompatibilityMatch: { products?: readonly ProductOrScan[]; compareWithList?: string } | undefined;
    CompatibilityMatchRoutine:
      | { products?: readonly CompatibilityEntry[]; from_routine?: boolean }
      | undefined;
    /** Evaluates the given products, or else those of the routine, the list or the shelf. */
    ProductListEvaluation:
      | {
          products?: readonly EvaluatedProduct[];
          /**
           * Whether the products are a routine: their schedules say at which steps they are used, and which of them
           * together.
           */
          from_routine?: boolean;
          /** The id of the routine, when it isn't the current one. */
          routine_id?: number;
          fromOnboarding?: boolean;
          /** The list that the products are from, by which a reloaded page finds them. */
          listName?: string;
        }
      | undefined;
    RoutineTimelineScreen: { data: readonly EffectEntry[] };
    RoutineGoalsScreen: { data: GoalScores } & GoalLists;
  };
  RoutinesStack: {
    /** The routine whose products are compared, by default the current one. */
    CompatibilityScreen: { routine_id?: number } | undefined;
  };
};

declare module '@/routing/routes' {
  interface FeatureParams {
    'compare-evaluate': CompareRoutes;
  }
}

const CompatibilityMatch = lazyScreen(() =>
  import('./screens/CompatibilityMatch').then((module) => module.CompatibilityMatch),
);
const CompatibilityMatchRoutine = lazyScreen(() =>
  import('./screens/CompatibilityMatchRoutine').then((module) => module.CompatibilityMatchRoutine),
);
const CompatibilityScreen = lazyScreen(() =>
  import('./screens/CompatibilityScreen').then((module) => module.CompatibilityScreen),
);

const overContent = { headerTransparent: Platform.OS === 'ios' };

export const compareRoutes: FeatureRoutes<CompareRoutes> = {
  ExploreStack: {
    Compare: {
      screen: lazyScreen(() => import('./screens/Compare').then((module) => module.Compare)),
      title: 'navbar.compare',
      // A link to another comparison opens it above this one; in its place it would show the products of this one.
      getId: ({ params }) => {
        const { id, slug, products, product_scans } = (params ?? {}) as NonNullable<
          CompareRoutes['ExploreStack']['Compare']
        >;
        return String(id ?? slug ?? [products, product_scans].map((items) => items?.map((item) => item.id)));
      },
      address: { params: { slug: text, compared: json }, handedOver: ['filters'] },
    },
    CompareSlide: {
      screen: lazyScreen(() => import('./screens/CompareSlide').then((module) => module.CompareSlide)),
      title: 'navbar.recentCompare',
      address: plain,
    },
  },
  ProductListsStack: {
    CompatibilityMatch: { screen: CompatibilityMatch, title: 'navbar.compatibilityMatch' },
    CompatibilityMatchRoutine: { screen: CompatibilityMatchRoutine, title: 'navbar.compatibilityMatch' },
    ProductListEvaluation: {
      screen: lazyScreen(() =>
        import('./screens/ProductListEvaluation').then((module) => module.ProductListEvaluation),
      ),
      header: 'blurred',
      title: 'navbar.evaluationList',
      address: {
        params: { listName: text, from_routine: flag, routine_id: id, fromOnboarding: flag },
        handedOver: ['products'],
      },
    },
    RoutineTimelineScreen: {
      screen: lazyScreen(() =>
        import('./screens/RoutineTimelineScreen').then((module) => module.RoutineTimelineScreen),
      ),
      opens: 'sheet',
      options: overContent,
    },
    RoutineGoalsScreen: {
      screen: lazyScreen(() =>
        import('./screens/RoutineGoalsScreen').then((module) => module.RoutineGoalsScreen),
      ),
      opens: 'sheet',
      options: overContent,
    },
  },
  RoutinesStack: {
    CompatibilityScreen: {
      screen: CompatibilityScreen,
      title: 'builder.compatibility.compatibility',
      opens: 'sheetWithoutSwipe',
      address: { params: { routine_id: id } },
    },
  },
};
