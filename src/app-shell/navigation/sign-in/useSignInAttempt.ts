import { useState } from 'react';

import type { AuthOutcome } from '@/account/session/emailAccount';

import type { SignInValues } from './signInRules';

/** The state of a sign-in by e-mail: `attempt` tries it, `error` says why the last try failed. */
export function useSignInAttempt(enter: (email: string, password: string) => Promise<AuthOutcome>) {
  const [error, setError] = useState('');
  const [isBusy, setBusy] = useState(false);

  const attempt = async ({ email, password }: SignInValues) => {
    setError('');
    setBusy(true);
    const outcome = await enter(email, password);
    // After a success, the page stays covered until the app replaces it.
    if (!outcome) return;
    setError(outcome.error);
    setBusy(false);
  };
  return { error, isBusy, attempt };
}
