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

/** A refused token is renewed once in a run, and each query that it failed is asked once more. */
let renewal: Promise<boolean> | undefined;
const askedAgain = new Set<string>();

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
      // A browser window comes to the front far more often than a phone's app; only time makes data stale.
      refetchOnWindowFocus: false,
    },
    mutations: { networkMode: 'always' },
  },
});

onLogout(() => queryClient.clear());

function onError(error: Error, query: Query<unknown, unknown>) {
  // Prefetches fail in silence; the screen that needs the data asks again.
  if (query.meta?.ownErrorHandling || query.getObserversCount() === 0) return;
  console.log('GLOBAL error:', error);
  if (isRefusal(error) && currentCloudUser()) void askAgainWithNewToken(query);
}

/** Whoever left the app open overnight finds the content, not the errors of the expired token. */
async function askAgainWithNewToken({ queryKey, queryHash }: Query<unknown, unknown>) {
  renewal ??= renewSession();
  if (!(await renewal) || askedAgain.has(queryHash)) return;
  askedAgain.add(queryHash);
  await queryClient.refetchQueries({ queryKey, exact: true, type: 'active' });
}

/** Tells whether there is a new token now. */
async function renewSession(): Promise<boolean> {
  const refused = storage.getString('jwt');
  await renewServerSession();
  return storage.getString('jwt') !== refused;
}

function isRefusal(error: unknown): boolean {
  const status = statusOf(error);
  return status === 401 || status === 403;
}
