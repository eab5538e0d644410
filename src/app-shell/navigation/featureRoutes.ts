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

/** The routes that all features together bring to a stack, by their names. */
export const routesOf = (area: Area): RouteTable => Object.assign({}, ...tables.map((table) => table[area]));

/** Fetches the code of the screens that are wanted at this time, ahead of the presses that open them. */
export async function preloadScreens(time: 'start' | 'soon'): Promise<void> {
  const routes = tables.flatMap((table) => Object.values(table).flatMap((area) => Object.values(area)));
  await Promise.all(routes.map(({ preload, screen }) => preload === time && screen.preload?.()));
}
