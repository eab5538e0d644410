import { type NavigationState, StackActions } from '@react-navigation/native';
import { Platform } from 'react-native';

import { navigationRef } from '@/routing/navigationRef';

import { routesOf } from './featureRoutes';

type MainRoute = NavigationState['routes'][number];

const screensOf = (area: string) => routesOf(area as Parameters<typeof routesOf>[0]);

/** What opens everywhere has no screens of its own. iOS presents it above all sheets, and every area opened after it. */
const isArea = ({ name }: MainRoute) => Object.keys(screensOf(name)).length > 0;

/** How many screens at the end of an area's stack iOS presents as sheets: the first that opens so, and all after it. */
function countSheets({ name: area, state }: MainRoute): number {
  const { routes = [] } = state ?? {};
  const first = routes.findIndex(({ name }) => screensOf(area)[name]?.opens?.startsWith('sheet'));
  // A stack's first screen never is a sheet.
  return first < 0 ? 0 : routes.length - Math.max(first, 1);
}

/**
 * Listeners for the main stack's screens. iOS shows a sheet above whatever another stack opens after it, so the sheets
 * of an area close when the next one opens.
 */
export const closeCoveringSheets = ({ route: { key } }: { route: { key: string } }) => ({
  blur: () => {
    if (Platform.OS !== 'ios') return;
    const { index = 0, routes = [] } = navigationRef.getRootState() ?? {};
    const left = routes.find((route) => route.key === key);
    if (!left?.state?.key || !routes.slice(0, index + 1).every(isArea)) return;
    const count = countSheets(left);
    if (count > 0) navigationRef.dispatch({ ...StackActions.pop(count), target: left.state.key });
  },
});
