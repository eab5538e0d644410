import { QueryCache, QueryClient, type Query } from '@tanstack/react-query';

import { currentCloudUser } from '@/platform/cloud/auth';
import { storage } from '@/platform/storage/storage';

import { onLogout } from './accountScope';
import { statusOf } from './httpClient';
import { renewServerSession } from './sessionRenewal';

declare module '@tanstack/react-query' {
  interface Register {
    /** `ownErrorHandling`: a failure of this query is no reason to renew the server session. */
    queryMeta: { ownErrorHandling?: boolean };
  }
}

let hasReauthenticated = false;

/** Server data of the whole run: it never goes stale by age and is dropped only at logout. */
export const queryClient = new QueryClient({
  queryCache: new QueryCache({ onError }),
  defaultOptions: {
    queries: {
      retry: (failures, error) => statusOf(error) !== 404 && failures < 3,
      retryDelay: (failures) => Math.min(Math.max(5000, 2 ** failures * 1000), 30_000),
      staleTime: Infinity,
      gcTime: Infinity,
      // Without a network a request fails and its screen says so, instead of waiting in silence.
      networkMode: 'always',
    },
    mutations: { networkMode: 'always' },
  },
});

onLogout(() => queryClient.clear());

/** The first refused token of a run is renewed, once; prefetches and signed-out requests don't use that up. */
function onError(error: Error, query: Query<unknown, unknown>) {
  if (query.meta?.ownErrorHandling || query.getObserversCount() === 0) return;
  console.log('GLOBAL error:', error);
  if (hasReauthenticated || !isRefusal(error) || !currentCloudUser()) return;
  hasReauthenticated = true;
  void renewSession();
}

async function renewSession() {
  const refused = storage.getString('jwt');
  await renewServerSession();
  if (storage.getString('jwt') === refused) return;
  // Whoever left the app open overnight finds the content, not the errors of the expired token.
  await queryClient.refetchQueries({ type: 'active', predicate: ({ state }) => isRefusal(state.error) });
}

function isRefusal(error: unknown): boolean {
  const status = statusOf(error);
  return status === 401 || status === 403;
}
