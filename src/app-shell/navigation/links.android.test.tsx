import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { queryClient } from '@/server-access/queryClient';

import { linking } from './linking';
import { MainStack } from './MainStack';
import { navigationRef } from '@/routing/navigationRef';

// Its timers would keep the test waiting.
afterAll(() => queryClient.clear());

// The first test loads the whole app, which a busy machine takes its time for.
jest.setTimeout(300_000);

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
  await waitFor(() => expect(navigationRef.isReady()).toBe(true), { timeout: 240_000 });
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
