import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, Modal, Platform, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useInsets } from '@/design-system/kit/useInsets';
import { Overlay } from '@/design-system/overlays/Overlay';
import { navigationRef } from '@/routing/navigationRef';
import { useWalkthrough } from '@/tours/useWalkthrough';

import { timeToArrive } from '../timeToArrive';
import { ScreenFrame } from './ScreenFrame';

const Stack = createNativeStackNavigator();
const Nothing = () => null;

beforeEach(() => jest.useFakeTimers());
afterEach(() => act(async () => useWalkthrough.getState().closeModal()));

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
  await act(async () => jest.advanceTimersByTime(timeToArrive));
  expect(tours()).toEqual([0, 1]);
});

test("an iPhone's sheet without a header keeps no room for the status bar, which lies above it", async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const insets = { top: 59, right: 0, bottom: 34, left: 0 };
  const Mission = () => <Text>{useInsets().top}</Text>;
  render(
    <SafeAreaInsetsContext value={insets}>
      <NavigationContainer>
        <Stack.Navigator
          screenOptions={{ headerShown: false }}
          screenLayout={({ children }) => <ScreenFrame>{children}</ScreenFrame>}
        >
          <Stack.Screen name="MissionVelora" component={Mission} />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaInsetsContext>,
  );
  const layout = { x: 0, y: 0, width: 360, height: Dimensions.get('window').height - 69 };
  fireEvent(screen.getByText('59'), 'layout', { nativeEvent: { layout } });
  screen.getByText('0');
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
