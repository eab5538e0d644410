import { type RouteProp, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { FunctionComponent } from 'react';

import type { FeatureRoute } from '@/routing/featureRoute';
import { routesOf } from './featureRoutes';
import { useStackDefaults } from '@/routing/headerOptions';
import { ScreenFrame } from './parts/ScreenFrame';
import { useRouteOptions } from './useRouteOptions';

export const screenOf = ({ screen }: FeatureRoute) => screen as FunctionComponent;

/** Creates the navigation stack of one area, with all screens that features add to it. */
export function createAreaStack(
  area: Parameters<typeof routesOf>[0],
  firstRoute: string,
  own: Record<string, FeatureRoute> = {},
) {
  const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
  const routes: Record<string, FeatureRoute> = { ...own, ...routesOf(area) };

  return function AreaStack() {
    const { params } = useRoute<RouteProp<Record<string, { initialRoute?: string } | undefined>>>();
    const defaults = useStackDefaults();
    const optionsOf = useRouteOptions();
    return (
      <Stack.Navigator
        initialRouteName={params?.initialRoute ?? firstRoute}
        screenOptions={defaults}
        screenLayout={({ route, children }) => (
          <ScreenFrame isClosable={routes[route.name]?.opens !== undefined}>{children}</ScreenFrame>
        )}
      >
        {Object.entries(routes).map(([name, entry]) => (
          <Stack.Screen
            key={name}
            name={name}
            component={screenOf(entry)}
            getId={entry.getId}
            options={optionsOf(entry)}
          />
        ))}
      </Stack.Navigator>
    );
  };
}
