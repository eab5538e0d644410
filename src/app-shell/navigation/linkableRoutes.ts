import { type LinkableRoute, plain } from '@/routing/addressParams';
import { routesOf } from './featureRoutes';

/** The sign-in screens have addresses so that a reload keeps the form. */
export const signInRoutes: Record<string, LinkableRoute> = {
  Welcome: plain,
  Login: plain,
  Register: plain,
  ForgotPassword: plain,
};

function addressesOf(area: Parameters<typeof routesOf>[0]): Record<string, LinkableRoute> {
  const entries = Object.entries(routesOf(area));
  return Object.fromEntries(entries.flatMap(([name, { address }]) => (address ? [[name, address]] : [])));
}

/**
 * The routes that a link or a reloaded page may open, by the names of nested routes. Screens that need a record from
 * memory are missing, and so is the web page screen: no link may open another site inside the app.
 */
export const linkableRoutes: Record<string, LinkableRoute> = {
  ...signInRoutes,
  HomeStack: { screens: { ...addressesOf('HomeStack'), HomeScreen: { screens: addressesOf('Tabs') } } },
  OnboardingStack: { screens: addressesOf('OnboardingStack') },
  ContentStack: { screens: addressesOf('ContentStack') },
  ExploreStack: { screens: addressesOf('ExploreStack') },
  ProgramsStack: { screens: addressesOf('ProgramsStack') },
  RoutinesStack: { screens: addressesOf('RoutinesStack') },
  ProductListsStack: { screens: addressesOf('ProductListsStack') },
  ProfileStack: { screens: addressesOf('ProfileStack') },
  ...addressesOf('Everywhere'),
};
