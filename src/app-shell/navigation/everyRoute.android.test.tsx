import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react-native';

import { crashReports } from '@/platform/crash-reports/crashReports';
import { navigationRef } from '@/routing/navigationRef';
import { queryClient } from '@/server-access/queryClient';
import { toastStore } from '@/server-access/toasts/toastStore';

import { routesOf } from './featureRoutes';
import { MainStack } from './MainStack';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

// The query cache and the toasts have timers, which would keep the test from ending.
afterAll(() => {
  queryClient.clear();
  toastStore.setState({ toasts: [] });
});

// The test loads the code of the whole app, which takes long on a busy machine.
jest.setTimeout(1_800_000);

const stacks = [
  'HomeStack',
  'OnboardingStack',
  'ContentStack',
  'ExploreStack',
  'ProgramsStack',
  'RoutinesStack',
  'ProductListsStack',
  'ProfileStack',
] as const;

/** The required parameters of screens, by stack and name. */
const parameters: Record<string, object> = {
  'ExploreStack/PreviewPhotosScreen': { photos: [{ url: 'https://velora.example/photo.jpg' }] },
  'RoutinesStack/ProductDetails': { product: { id: 1 } },
};

test('every screen opens on a phone, also while no server answers', async () => {
  queryClient.setDefaultOptions({ queries: { retry: false } });
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockReturnValue();
  const recordError = jest.spyOn(crashReports, 'recordError');
  await render(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer ref={navigationRef}>
        <MainStack initialRoute="HomeStack" />
      </NavigationContainer>
    </QueryClientProvider>,
  );

  const broken: string[] = [];
  for (const stack of stacks) {
    for (const [name, { screen }] of Object.entries(routesOf(stack))) {
      const params = parameters[`${stack}/${name}`] ?? {};
      await screen.preload?.();
      recordError.mockClear();
      await act(async () =>
        navigationRef.reset({ routes: [{ name: stack, state: { routes: [{ name, params }] } }] }),
      );
      broken.push(...recordError.mock.calls.map(([error]) => `${stack}/${name}: ${String(error)}`));
    }
  }
  expect(broken).toEqual([]);
});
