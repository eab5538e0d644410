import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react-native';

import { navigationRef } from '@/routing/navigationRef';

import { useWalkthrough } from './useWalkthrough';
import { useWalkthroughOnFocus } from './useWalkthroughOnFocus';

const Stack = createNativeStackNavigator();
const Nothing = () => null;

function Evaluation() {
  useWalkthroughOnFocus('routine_evaluator');
  return null;
}

test('a tour never stands above the screen to which somebody has gone on, and waits for the next visit', async () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="ProductListsStack" component={Evaluation} />
        <Stack.Screen name="HomeStack" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const tour = () => useWalkthrough.getState().activeKey;
  await waitFor(() => expect(tour()).toBe('routine_evaluator'));
  await act(async () => navigationRef.navigate('HomeStack'));
  expect(tour()).toBeNull();
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(tour()).toBe('routine_evaluator'));
});
