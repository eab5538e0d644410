import type { QueryKey } from '@tanstack/react-query';
import { useEffect } from 'react';

import { useLanguage } from '@/language/useTranslate';
import { whenIdle } from '@/platform/app-state/whenIdle';
import { otherWindows } from '@/platform/windows/otherWindows';
import { refetchAfterChanges } from '@/server-access/pendingChanges';

import { featureStartUps } from './featureStartUps';
import { FreshAfterPause } from './FreshAfterPause';
import { OutboxInStep } from './OutboxInStep';

/**
 * Prefetches one feature after another, so that the requests of the visible screen aren't delayed. Aborted by a sign-out,
 * or when the language changes.
 */
async function prefetchAll(language: string, signal: AbortSignal): Promise<void> {
  for (const { prefetch } of featureStartUps) {
    if (signal.aborted) return;
    await prefetch?.(language).catch((error: unknown) => console.log('Loading ahead failed:', error));
  }
}

/** Runs the features' background work while a user is signed in. */
export function SignedInServices() {
  const language = useLanguage();
  useEffect(() => {
    const prefetching = new AbortController();
    whenIdle(() => void prefetchAll(language, prefetching.signal));
    return () => prefetching.abort();
  }, [language]);
  useEffect(() => otherWindows.onMessage((changed: QueryKey[]) => changed.forEach(refetchAfterChanges)), []);
  return (
    <>
      <OutboxInStep />
      <FreshAfterPause />
      {featureStartUps.map(({ KeepInStep }, index) => KeepInStep && <KeepInStep key={index} />)}
    </>
  );
}
