import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { navigationRef } from '@/routing/navigationRef';

import { keepSheetsAside } from './keepSheetsAside';

const Areas = createNativeStackNavigator();
const Stack = createNativeStackNavigator();
const Nothing = () => null;
const RoutinesStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="TodayScreen" component={Nothing} />
    <Stack.Screen name="CompatibilityScreen" component={Nothing} />
    <Stack.Screen name="TakeFacePhotoScreen" component={Nothing} />
  </Stack.Navigator>
);

const today = { name: 'TodayScreen' };
const sheet = { name: 'CompatibilityScreen' };
const above = { name: 'TakeFacePhotoScreen' };

test.each([
  ['a sheet and what lies on it close', 'ios', 'ProfileStack', [today, sheet, above], [today]],
  ['a first screen stays, whatever it is', 'ios', 'ProfileStack', [sheet, above], [sheet]],
  ['pages stay', 'ios', 'ProfileStack', [today, above], [today, above]],
  ['sheets stay below another one', 'ios', 'ChatInterface', [today, sheet], [today, sheet]],
  ['Android shows what was opened last', 'android', 'ProfileStack', [today, sheet], [today, sheet]],
] as const)('when another area opens, %s', async (_name, os, next, before, after) => {
  jest.replaceProperty(Platform, 'OS', os);
  render(
    <NavigationContainer ref={navigationRef}>
      <Areas.Navigator screenListeners={keepSheetsAside()}>
        <Areas.Screen name="RoutinesStack" component={RoutinesStack} />
        <Areas.Screen name="ProfileStack" component={Nothing} />
        <Areas.Screen name="ChatInterface" component={Nothing} />
      </Areas.Navigator>
    </NavigationContainer>,
  );
  const routes = before.map((route) => ({ ...route }));
  await act(async () => navigationRef.reset({ routes: [{ name: 'RoutinesStack', state: { routes } }] }));
  await act(async () => navigationRef.navigate(next as 'ProfileStack'));
  expect(navigationRef.getRootState()?.routes).toMatchObject([
    { name: 'RoutinesStack', state: { routes: after } },
    { name: next },
  ]);
  await act(async () => navigationRef.goBack());
  const screens = () => navigationRef.getRootState()?.routes[0]?.state?.routes.map(({ name }) => name);
  await waitFor(() => expect(screens()).toEqual(before.map(({ name }) => name)));
});
