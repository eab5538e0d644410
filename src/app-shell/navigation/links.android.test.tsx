import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Linking, Platform } from 'react-native';
import { ScreenStackItem } from 'react-native-screens';

import { queryClient } from '@/server-access/queryClient';

import { followRequests } from '../../../scripts/jest/followRequests';
import { linking } from './linking';
import { MainStack } from './MainStack';
import { navigationRef } from '@/routing/navigationRef';

// The test environment has no notifications.
jest.mock('expo-notifications', () => ({ getAllScheduledNotificationsAsync: async () => [] }));

// The app goes on starting its features after it has shown the first screen.
afterAll(followRequests());
// The query cache has timers, which would keep the test from ending.
beforeAll(() => queryClient.setDefaultOptions({ queries: { retry: false } }));
afterAll(() => queryClient.clear());

// The first test loads the whole app, which takes long on a busy machine.
jest.setTimeout(1_800_000);

const home = { name: 'HomeStack' };
const openedBy = (address: string | null) => jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(address);

async function start() {
  await render(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer ref={navigationRef} linking={linking}>
        <MainStack initialRoute="HomeStack" />
      </NavigationContainer>
    </QueryClientProvider>,
  );
  await waitFor(() => expect(navigationRef.isReady()).toBe(true), { timeout: 1_500_000 });
}

test('a link starts the app on its screen, with home below it', async () => {
  openedBy('velora://ProfileStack/SettingsScreen?eKey=gender');
  await start();
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'SettingsScreen',
    params: { eKey: 'gender' },
  });
  await act(async () => navigationRef.goBack());
  expect(navigationRef.getRootState()?.routes).toMatchObject([home]);
});

test('a link that arrives later opens above what is shown; a hostile one changes nothing', async () => {
  openedBy(null);
  let receive: (event: { url: string }) => void = () => {};
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_type, listener) => {
    receive = listener;
    return { remove() {} } as never;
  });
  await start();
  await act(async () => receive({ url: 'velora://HomeStack/NoteScreen?noteId=3' }));
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'NoteScreen', params: { noteId: 3 } });
  for (const url of [
    'velora://WebViewScreen?url=https://velora.example.org',
    'velora://Nowhere',
    'https://x.example',
  ]) {
    await act(async () => receive({ url }));
    expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'NoteScreen' });
  }
  await act(async () => navigationRef.goBack());
  expect(navigationRef.getCurrentRoute()?.name).toBe('HomeTab');
});

test('an iPhone hides nothing below a sheet, and closes no area when its screen refuses to be swiped away', async () => {
  openedBy(null);
  await start();
  jest.replaceProperty(Platform, 'OS', 'ios');
  const sheet = { name: 'HomeStack', state: { routes: [{ name: 'HomeScreen' }, { name: 'NoteScreen' }] } };
  const quiz = { name: 'OnboardingStack', state: { routes: [{ name: 'OnboardingQuestions' }] } };
  await act(async () => navigationRef.reset({ routes: [sheet, { name: 'WebViewScreen' }, quiz] }));
  const screens = screen.UNSAFE_getAllByType(ScreenStackItem).map(({ props }) => props);
  expect(screens.filter(({ stackPresentation }) => stackPresentation !== 'push')).toEqual([]);
  const [area, questions] = screens.slice(-2);
  expect([area?.gestureEnabled, questions?.gestureEnabled]).toEqual([false, false]);
});
