import { QueryClient } from '@tanstack/react-query';

import { onLogout } from './accountScope';
import { statusOf } from './httpClient';

/** Server data of the whole run: it never goes stale by age and is dropped only at logout. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      retry: (failures, error) => statusOf(error) !== 404 && failures < 3,
      retryDelay: (failures) => Math.min(Math.max(5000, 2 ** failures * 1000), 30_000),
      staleTime: Infinity,
      gcTime: Infinity,
      // Without a network a request fails and its screen says so, instead of waiting in silence.
      networkMode: 'always',
      // A browser window comes to the front far more often than a phone's app; only time makes data stale.
      refetchOnWindowFocus: false,
    },
    mutations: { networkMode: 'always' },
  },
});

onLogout(() => queryClient.clear());
