import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Modal, Platform } from 'react-native';

import { navigationRef } from '@/routing/navigationRef';
import { useWalkthrough } from '@/tours/useWalkthrough';

import { ScreenFrame } from './ScreenFrame';

const Stack = createNativeStackNavigator();
const Nothing = () => null;

test('a tour opens inside the sheet that is seen: what an iPhone opens below one is never shown', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenLayout={({ children }) => <ScreenFrame>{children}</ScreenFrame>}>
        <Stack.Screen name="HomeStack" component={Nothing} />
        <Stack.Screen name="ExploreStack" component={Nothing} options={{ presentation: 'modal' }} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigationRef.navigate('ExploreStack'));
  await act(async () => useWalkthrough.getState().openModal('product_results'));
  const tours = () =>
    screen.UNSAFE_getAllByType(ScreenFrame).map((frame) => frame.findAllByType(Modal).length);
  expect(tours()).toEqual([0, 0]);
  await waitFor(() => expect(tours()).toEqual([0, 1]));
});
