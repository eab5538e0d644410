import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Modal, Platform } from 'react-native';

import { Overlay } from '@/design-system/overlays/Overlay';
import { navigationRef } from '@/routing/navigationRef';
import { useWalkthrough } from '@/tours/useWalkthrough';

import { timeToArrive } from '../timeToArrive';
import { ScreenFrame } from './ScreenFrame';

const Stack = createNativeStackNavigator();
const Nothing = () => null;

beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  await act(async () => useWalkthrough.getState().closeModal());
  // Lets dialogs of the last test close, which would block those of the next.
  await act(async () => jest.runAllTimers());
});

test('a tour opens inside the screen that is seen, once an iPhone has brought it', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenLayout={({ children }) => <ScreenFrame>{children}</ScreenFrame>}>
        <Stack.Screen name="HomeStack" component={Nothing} />
        <Stack.Screen name="ExploreStack" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigationRef.navigate('ExploreStack'));
  await act(async () => useWalkthrough.getState().openModal('product_results'));
  const tours = () =>
    screen.UNSAFE_getAllByType(ScreenFrame).map((frame) => frame.findAllByType(Modal).length);
  expect(tours()).toEqual([0, 0]);
  await act(async () => jest.advanceTimersByTime(timeToArrive));
  expect(tours()).toEqual([0, 1]);
});

test("a dialog waits until an iPhone has brought its screen, which can't present one before", async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const dialogs = () => screen.UNSAFE_queryAllByType(Modal).length;
  const Asking = () => (
    <Overlay isOpen label="Remember">
      {null}
    </Overlay>
  );
  render(
    <NavigationContainer>
      <Stack.Navigator screenLayout={({ children }) => <ScreenFrame>{children}</ScreenFrame>}>
        <Stack.Screen name="FaceScannerResults" component={Asking} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(dialogs()).toBe(0);
  await act(async () => jest.advanceTimersByTime(timeToArrive));
  expect(dialogs()).toBe(1);
});
