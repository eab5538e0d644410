import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { loadUIAssets } from '@/assets/loadUIAssets';
import { navigationRef } from '@/routing/navigationRef';
import { queryClient } from '@/server-access/queryClient';

import { SingleTrackerScreen } from './SingleTrackerScreen';

const mockNone = { data: [], isFetching: false, isSuccess: true };

jest.mock('../logQueries', () => ({
  ...jest.requireActual('../logQueries'),
  useMoodScroll: () => mockNone,
}));

beforeAll(loadUIAssets);

const Areas = createNativeStackNavigator();
const Stack = createNativeStackNavigator();
const Nothing = () => null;
const RoutinesStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="TodayScreen" component={Nothing} />
    <Stack.Screen
      name="SingleTrackerScreen"
      component={SingleTrackerScreen as never}
      options={{ presentation: 'modal' }}
    />
  </Stack.Navigator>
);

test('the sheet closes before another area opens: an iPhone would show that beneath it', async () => {
  render(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer ref={navigationRef}>
        <Areas.Navigator>
          <Areas.Screen name="RoutinesStack" component={RoutinesStack} />
          <Areas.Screen name="HomeStack" component={Nothing} />
        </Areas.Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );
  await act(async () => navigationRef.navigate('RoutinesStack', { screen: 'SingleTrackerScreen' }));
  await act(async () => void fireEvent.press(screen.getByText('How are you feeling today?')));
  expect(navigationRef.getRootState()?.routes).toMatchObject([
    { name: 'RoutinesStack', state: { routes: [{ name: 'TodayScreen' }] } },
    { name: 'HomeStack', params: { screen: 'MoodSelectScreen' } },
  ]);
});
