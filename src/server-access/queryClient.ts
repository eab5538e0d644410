import { QueryClient } from '@tanstack/react-query';

import { onLogout } from './accountScope';
import { statusOf } from './httpClient';

/** Server data never goes stale by age, and is dropped only at logout. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      retry: (failures, error) => statusOf(error) !== 404 && failures < 3,
      retryDelay: (failures) => Math.min(Math.max(5000, 2 ** failures * 1000), 30_000),
      staleTime: Infinity,
      gcTime: Infinity,
      // Without a network a request fails and its screen says so, instead of waiting in silence.
      networkMode: 'always',
      // Browser windows get the focus far more often than phone apps come to the front.
      refetchOnWindowFocus: false,
    },
    mutations: { networkMode: 'always' },
  },
});

onLogout(() => queryClient.clear());
