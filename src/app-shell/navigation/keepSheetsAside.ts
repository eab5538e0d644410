import { CommonActions, type NavigationState, StackActions } from '@react-navigation/native';
import { Platform } from 'react-native';

import { navigationRef } from '@/routing/navigationRef';

import { routesOf } from './featureRoutes';
import { timeToArrive } from './timeToArrive';

type Route = NavigationState['routes'][number];

const screensOf = (area: string) => routesOf(area as Parameters<typeof routesOf>[0]);

/** What opens everywhere has no screens of its own. iOS presents it above all sheets, and every area opened after it. */
const isArea = ({ name }: Route) => Object.keys(screensOf(name)).length > 0;

/** The screens of an area that iOS presents as sheets: the first that opens so, and all after it. */
function sheetsOf({ name: area, state }: Route): readonly Route[] {
  const routes = (state?.routes ?? []) as Route[];
  const first = routes.findIndex(({ name }) => screensOf(area)[name]?.opens?.startsWith('sheet'));
  // A stack's first screen never is a sheet.
  return first < 0 ? [] : routes.slice(Math.max(first, 1));
}

/**
 * Listeners for the main stack's screens. iOS shows a sheet above whatever another stack opens after it. So the sheets
 * of an area close when the next one opens, and come again when somebody is back.
 */
export function keepSheetsAside() {
  const aside = new Map<string, { routes: readonly Route[]; below?: string }>();

  function putAside(key: string): void {
    const { index = 0, routes = [] } = navigationRef.getRootState() ?? {};
    const area = routes.find((route) => route.key === key);
    if (!area?.state?.key || !routes.slice(0, index + 1).every(isArea)) return;
    const sheets = sheetsOf(area);
    if (sheets.length === 0) return;
    aside.set(key, { routes: sheets, below: area.state.routes.at(-sheets.length - 1)?.key });
    navigationRef.dispatch({ ...StackActions.pop(sheets.length), target: area.state.key });
  }

  function bringBack(key: string): void {
    const sheets = aside.get(key);
    const { index = 0, routes = [] } = navigationRef.getRootState() ?? {};
    const { key: current, state } = routes[index] ?? {};
    if (!sheets || current !== key || !state?.key) return;
    aside.delete(key);
    // Whoever came back to another screen of the area has left them for good.
    if (state.routes.at(-1)?.key !== sheets.below) return;
    const restored = { routes: [...state.routes, ...sheets.routes] } as NavigationState;
    navigationRef.dispatch({ ...CommonActions.reset(restored), target: state.key });
  }

  return ({ route: { key } }: { route: { key: string } }) => ({
    blur: () => Platform.OS === 'ios' && putAside(key),
    focus: () => aside.has(key) && setTimeout(bringBack, timeToArrive, key),
  });
}
