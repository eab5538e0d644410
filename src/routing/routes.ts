import type { NavigatorScreenParams } from '@react-navigation/native';

/** The parameters of a feature's routes, by stack and name: each feature adds its own in its `routes.ts`. */
export interface FeatureParams {}

type Together<Tables> = (Tables extends unknown ? (table: Tables) => void : never) extends (
  table: infer All,
) => void
  ? All
  : never;

/**
 * Every route of the app with the parameters its screen reads. `navigate` is checked against these tables, so a wrong
 * name or a missing parameter is a type error where it is written.
 */
type AllRoutes = Together<FeatureParams[keyof FeatureParams]>;

export type TabParams = AllRoutes['Tabs'];

export type HomeStackParams = AllRoutes['HomeStack'] & {
  HomeScreen: NavigatorScreenParams<TabParams> | undefined;
};

export interface StackParams {
  OnboardingStack: AllRoutes['OnboardingStack'];
  ContentStack: AllRoutes['ContentStack'];
  ExploreStack: AllRoutes['ExploreStack'];
  ProgramsStack: AllRoutes['ProgramsStack'];
  RoutinesStack: AllRoutes['RoutinesStack'];
  ProductListsStack: AllRoutes['ProductListsStack'];
  ProfileStack: AllRoutes['ProfileStack'];
}

export type MainStackParams = AllRoutes['Everywhere'] & {
  [Stack in keyof StackParams]: NavigatorScreenParams<StackParams[Stack]> | undefined;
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
