import { assistantRoutes } from '@/assistant/routes';
import { compareRoutes } from '@/compare-evaluate/routes';
import { trackingRoutes } from '@/daily-tracking/routes';
import { exploreRoutes } from '@/explore/routes';
import { faceScannerRoutes } from '@/face-scanner/routes';
import { profileRoutes } from '@/home-profile/routes';
import { learningRoutes } from '@/learning/routes';
import { messagingRoutes } from '@/messaging/routes';
import { onboardingRoutes } from '@/onboarding-quiz/routes';
import { detailsRoutes } from '@/product-details/routes';
import { reviewRoutes } from '@/product-reviews/routes';
import { scanningRoutes } from '@/product-scanning/routes';
import { searchRoutes } from '@/product-search/routes';
import { submissionRoutes } from '@/product-submission/routes';
import { routineRoutes } from '@/routine-core/routes';
import { playerRoutes } from '@/routine-player/routes';
import { listsRoutes } from '@/saved-lists/routes';

import type { FeatureRoute } from '@/routing/featureRoute';

type Area =
  | 'HomeStack'
  | 'OnboardingStack'
  | 'ContentStack'
  | 'ExploreStack'
  | 'ProgramsStack'
  | 'RoutinesStack'
  | 'ProductListsStack'
  | 'ProfileStack'
  | 'Tabs'
  | 'Everywhere';

type RouteTable = Record<string, FeatureRoute>;

const tables: Partial<Record<Area, RouteTable>>[] = [
  assistantRoutes,
  compareRoutes,
  detailsRoutes,
  exploreRoutes,
  faceScannerRoutes,
  learningRoutes,
  listsRoutes,
  messagingRoutes,
  onboardingRoutes,
  playerRoutes,
  profileRoutes,
  reviewRoutes,
  routineRoutes,
  scanningRoutes,
  searchRoutes,
  submissionRoutes,
  trackingRoutes,
];

/** All features' routes in one stack, by name. */
export const routesOf = (area: Area): RouteTable => Object.assign({}, ...tables.map((table) => table[area]));

/** Preloads the code of screens that are marked for this time, before the user opens them. */
export async function preloadScreens(time: 'start' | 'soon'): Promise<void> {
  const routes = tables.flatMap((table) => Object.values(table).flatMap((area) => Object.values(area)));
  await Promise.all(routes.map(({ preload, screen }) => preload === time && screen.preload?.()));
}
