import type { LinkingOptions, NavigationState, PartialState } from '@react-navigation/native';

import { hasStoredAccount } from '@/platform/cloud/auth';

import type { LinkableRoute } from '@/routing/addressParams';
import { linkableRoutes, signInRoutes } from './linkableRoutes';
import type { MainStackParams } from '@/routing/routes';

export type LinkState = PartialState<NavigationState>;
export type LinkRoute = LinkState['routes'][number];

const home = 'HomeStack';
const homeScreen = 'HomeScreen';
const welcome = 'Welcome';

const own = <Value>(table: Record<string, Value> | undefined, name: string): Value | undefined =>
  table && Object.hasOwn(table, name) ? table[name] : undefined;

function readParams(route: LinkableRoute, query: URLSearchParams): Record<string, unknown> | undefined {
  const params: Record<string, unknown> = {};
  for (const [name, value] of query) {
    const read = own(route.params, name)?.read(value);
    if (read !== undefined) params[name] = read;
  }
  if (route.required?.some((name) => !(name in params))) return undefined;
  return params;
}

function readRoute(
  segments: string[],
  table: Record<string, LinkableRoute> | undefined,
  query: URLSearchParams,
): LinkRoute | undefined {
  const [name = '', ...deeper] = segments;
  const route = own(table, name);
  if (!route) return undefined;
  if (deeper.length > 0) {
    const inner = readRoute(deeper, route.screens, query);
    return inner && { name, state: { routes: [inner] } };
  }
  const params = readParams(route, query);
  return params && (Object.keys(params).length > 0 ? { name, params } : { name });
}

/**
 * Turns a link into a navigation state: the path has the names of nested routes, the query their parameters. An invalid
 * link is ignored, and the app starts as usual.
 */
export function stateFromPath(path: string): LinkState | undefined {
  const [way = '', query = ''] = path.split('?', 2);
  let segments: string[];
  try {
    segments = way.split('/').filter(Boolean).map(decodeURIComponent);
  } catch {
    return undefined;
  }
  const route = readRoute(segments, linkableRoutes, new URLSearchParams(query.split('#')[0]));
  if (!route) return undefined;
  // Signed-in users don't get the sign-in screens from a link, not even while the app can't reach the server.
  if (own(signInRoutes, route.name) && hasStoredAccount()) return undefined;
  if (route.name === welcome) return { routes: [route] };
  if (own(signInRoutes, route.name)) return above(welcome, route);
  if (route.name !== home) return above(home, route);
  const screen = route.state?.routes[0];
  if (!screen || screen.name === homeScreen) return { routes: [route] };
  return { routes: [{ ...route, state: above(homeScreen, screen) }] };
}

/** Adds a screen below the linked one, so that "back" leads into the app and not out of it. */
const above = (below: string, route: LinkRoute): LinkState => ({
  index: 1,
  routes: [{ name: below }, route],
});

interface NamedRoute {
  name: string;
  route: LinkableRoute;
  params: LinkRoute['params'];
}

/** Finds the topmost screen that a link may open, with its parent routes. */
function findNamed(
  { routes, index = routes.length - 1 }: LinkState | NavigationState,
  table: Record<string, LinkableRoute> | undefined,
): NamedRoute[] | undefined {
  for (const { name, params, state } of (routes as LinkRoute[]).slice(0, index + 1).toReversed()) {
    const route = own(table, name);
    const inner = route?.screens && state ? findNamed(state as LinkState, route.screens) : [];
    const isHandedOver = route?.handedOver?.some((param) => param in (params ?? {}));
    if (route && inner && !isHandedOver) return [{ name, route, params }, ...inner];
  }
  return undefined;
}

/**
 * The address for a navigation state. For a sheet that no link can open, it is the address of the screen below, where a
 * reloaded page continues.
 */
export function pathFromState(state: LinkState | NavigationState): string {
  const named = findNamed(state, linkableRoutes) ?? [];
  const query = new URLSearchParams();
  for (const { route, params } of named) {
    for (const [name, param] of Object.entries(route.params ?? {})) {
      const written = param.write((params as Record<string, unknown> | undefined)?.[name]);
      if (written !== undefined) query.set(name, written);
    }
  }
  const search = query.toString();
  return `/${named.map(({ name }) => encodeURIComponent(name)).join('/')}${search && `?${search}`}`;
}

export const linking: LinkingOptions<MainStackParams> = {
  prefixes: ['velora://'],
  config: { initialRouteName: home, screens: { [home]: { initialRouteName: homeScreen, screens: {} } } },
  getStateFromPath: stateFromPath,
  getPathFromState: pathFromState,
};
