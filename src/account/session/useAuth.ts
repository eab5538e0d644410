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

/** Null: not known yet. False: nobody. "timeout": somebody, but the content server doesn't let them in. */
export type SignInState = CloudUser | null | false | 'timeout';

export interface SignedIn {
  userExists: SignInState;
  /** The content server's answer to the sign-in, as soon as there is one. */
  authedUser: SessionAnswer | undefined;
  status: 'loading' | 'error' | 'success';
}

const exchangeKey = ['authStrapi'] as const;

/** Follows who is signed in and signs them in to the content server. For the root routes alone. */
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
    // The language isn't part of the key: a new sign-in would unmount all screens.
    queryKey: [...exchangeKey, account ? account.uid : null],
    queryFn: () => (account ? exchangeSession(account, language) : null),
    enabled: Boolean(account),
    staleTime: 60_000,
    gcTime: 300_000,
    // The offline screen gives way by itself when the server is back; nobody has to sign in again for that.
    refetchInterval: ({ state }) => (state.status === 'error' && state.data === undefined ? 30_000 : false),
  });

  // A refresh that fails leaves the session as it was: only who never got in is told to come back later.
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

/** Signing in again is a new try also for the same person. */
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
