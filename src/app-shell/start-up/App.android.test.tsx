import { render, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/server-access/queryClient';

import { App } from './App';

// The test's phone reports neither the edges of its screen nor its network.
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock.js'),
);

// Its timers would keep the test waiting.
afterAll(() => queryClient.clear());

test('a phone shows its first screen even when no service and no system facility answers', async () => {
  queryClient.setDefaultOptions({ queries: { retry: false } });
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  render(<App />);
  await waitFor(() => expect(screen.getByText('Understand Your Skin')).toBeTruthy());
  await waitFor(() => expect(String(warn.mock.calls)).toContain('Notifications are not heard'));
});
