import { render, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/server-access/queryClient';

import { followRequests } from '../../../scripts/jest/followRequests';
import { App } from './App';

// The test environment has no safe areas and no network state.
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock.js'),
);

// The app goes on starting its services after it has shown the first screen.
afterAll(followRequests());
// The query cache has timers, which would keep the test from ending.
afterAll(() => queryClient.clear());

test('a phone shows its first screen even when no service and no system facility answers', async () => {
  queryClient.setDefaultOptions({ queries: { retry: false } });
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  render(<App />);
  await waitFor(() => expect(screen.getByText('Understand Your Skin')).toBeTruthy());
  await waitFor(() => expect(String(warn.mock.calls)).toContain('Notifications are not heard'));
});
