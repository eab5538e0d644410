import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { showAlert } from '@/design-system/overlays/showAlert';
import { watchCloudUser, type CloudUser } from '@/platform/cloud/auth';
import { queryClient } from '@/server-access/queryClient';
import { recordErrorLog } from '@/server-access/reporting/crashLog';
import { renewSessionWith } from '@/server-access/sessionRenewal';

import { t } from '@/language/t';
import { userDetails } from '../userDetails';
import { exchangeSession, type SessionAnswer } from './exchangeSession';
import { followAccount } from './followAccount';
import { reauthenticate } from './reauthenticate';

renewSessionWith(reauthenticate);

/** Who is signed in. Null: not known yet. False: nobody. "timeout": a user whom the content server doesn't answer. */
export type SignInState = CloudUser | null | false | 'timeout';

export interface SignedIn {
  userExists: SignInState;
  /** The content server's answer to the sign-in, as soon as there is one. */
  authedUser: SessionAnswer | undefined;
  status: 'loading' | 'error' | 'success';
}

const exchangeKey = ['authStrapi'] as const;

/** Watches the cloud's sign-in, and signs its user in to the content server. Only the root routes may call it. */
export function useAuth(language: string): SignedIn {
  const [account, setAccount] = useState<CloudUser | null | false>(null);

  useEffect(() => {
    let known: CloudUser | null | false = null;
    return watchCloudUser((user) => {
      try {
        followAccount(user);
        if (!user && !known) void loadPhoneId();
        known = user ?? false;
        if (user) retryFailedExchange();
      } catch (error) {
        console.log('Error in auth state change:', error);
        recordErrorLog(error);
        known = false;
      }
      setAccount(known);
    });
  }, []);

  const exchange = useQuery({
    // The language isn't part of the query key: changing it would sign the user in anew and unmount all screens.
    queryKey: [...exchangeKey, account ? account.uid : null],
    queryFn: () => (account ? exchangeSession(account, language) : null),
    enabled: Boolean(account),
    staleTime: 60_000,
    gcTime: 300_000,
    // Tried again every half minute, so that the offline screen closes by itself when the server is back.
    refetchInterval: ({ state }) => (state.status === 'error' && state.data === undefined ? 30_000 : false),
  });

  // Only a failed first sign-in shows the offline screen; a failed refresh leaves the session as it was.
  const { data, error, errorUpdateCount } = exchange;
  const hasFailed = data === undefined && errorUpdateCount > 0;
  useEffect(() => {
    if (!error) return;
    console.log('Auth query error:', error);
    if (errorUpdateCount === 1 && /timeout|timed out/.test(error.message)) showAlert(t('offlineError'));
  }, [error, errorUpdateCount]);

  if (!account) return { userExists: account, authedUser: undefined, status: 'success' };
  const authedUser = data ?? undefined;
  if (hasFailed) return { userExists: 'timeout', authedUser, status: 'error' };
  if (exchange.isSuccess && !authedUser?.data) return { userExists: false, authedUser, status: 'success' };
  return { userExists: account, authedUser, status: authedUser ? 'success' : 'loading' };
}

/** Drops a failed sign-in to the content server from the cache, so that signing in again is a new try. */
function retryFailedExchange() {
  const failed = queryClient.getQueryCache().findAll({
    queryKey: exchangeKey,
    predicate: ({ state }) => state.data === undefined && state.fetchFailureCount > 0,
  });
  for (const { queryKey } of failed) void queryClient.resetQueries({ queryKey, exact: true });
}

async function loadPhoneId() {
  try {
    await userDetails.getState().getPhoneId();
  } catch (error) {
    console.log('Error getting phone ID:', error);
    recordErrorLog(error);
  }
}
