import type { NavigatorScreenParams } from '@react-navigation/native';

import type { CompareRoutes } from '@/compare-evaluate/routes';
import type { TrackingRoutes } from '@/daily-tracking/routes';
import type { FaceScannerRoutes } from '@/face-scanner/routes';
import type { ProfileRoutes } from '@/home-profile/routes';
import type { LearningRoutes } from '@/learning/routes';
import type { MessagingRoutes } from '@/messaging/routes';
import type { OnboardingRoutes } from '@/onboarding-quiz/routes';
import type { DetailsRoutes } from '@/product-details/routes';
import type { ReviewRoutes } from '@/product-reviews/routes';
import type { ScanningRoutes } from '@/product-scanning/routes';
import type { SearchRoutes } from '@/product-search/routes';
import type { SubmissionRoutes } from '@/product-submission/routes';
import type { RoutineRoutes } from '@/routine-core/routes';
import type { PlayerRoutes } from '@/routine-player/routes';
import type { ListsRoutes } from '@/saved-lists/routes';

/**
 * Every route of the app with the parameters its screen reads, gathered from the features. `navigate` is checked
 * against these tables, so a wrong name or a missing parameter is a type error where it is written.
 */
type AllRoutes = CompareRoutes &
  DetailsRoutes &
  FaceScannerRoutes &
  LearningRoutes &
  ListsRoutes &
  MessagingRoutes &
  OnboardingRoutes &
  PlayerRoutes &
  ProfileRoutes &
  ReviewRoutes &
  RoutineRoutes &
  ScanningRoutes &
  SearchRoutes &
  SubmissionRoutes &
  TrackingRoutes;

export type TabParams = AllRoutes['Tabs'];

export type HomeStackParams = AllRoutes['HomeStack'] & {
  HomeScreen: NavigatorScreenParams<TabParams> | undefined;
};

interface Stacks {
  OnboardingStack: AllRoutes['OnboardingStack'];
  ContentStack: AllRoutes['ContentStack'];
  ExploreStack: AllRoutes['ExploreStack'];
  ProgramsStack: AllRoutes['ProgramsStack'];
  RoutinesStack: AllRoutes['RoutinesStack'];
  ProductListsStack: AllRoutes['ProductListsStack'];
  ProfileStack: AllRoutes['ProfileStack'];
}

export type MainStackParams = AllRoutes['Everywhere'] & {
  [Stack in keyof Stacks]: NavigatorScreenParams<Stacks[Stack]> | undefined;
} & {
  HomeStack: (NavigatorScreenParams<HomeStackParams> & { initialRoute?: keyof HomeStackParams }) | undefined;
  WebViewScreen: { url?: string } | undefined;
};

export type AuthStackParams = {
  Welcome: undefined;
  Login: undefined;
  Register: undefined;
  ForgotPassword: undefined;
  OfflineScreen: undefined;
};

declare global {
  // The navigation library reads the app's route table from here.
  // oxlint-disable-next-line typescript/no-namespace
  namespace ReactNavigation {
    interface RootParamList extends MainStackParams {}
  }
}
