import { useEffect } from 'react';

import { useLanguage } from '@/language/useTranslate';
import { whenIdle } from '@/platform/app-state/whenIdle';

import { featureStartUps } from './featureStartUps';
import { FreshAfterPause } from './FreshAfterPause';
import { OutboxInStep } from './OutboxInStep';

/** Prefetches one feature after another, so that the requests of the visible screen aren't delayed. */
async function prefetchAll(language: string): Promise<void> {
  for (const { prefetch } of featureStartUps) {
    await prefetch?.(language).catch((error: unknown) => console.log('Loading ahead failed:', error));
  }
}

/** Runs the features' background work while a user is signed in. */
export function SignedInServices() {
  const language = useLanguage();
  useEffect(() => whenIdle(() => void prefetchAll(language)), [language]);
  return (
    <>
      <OutboxInStep />
      <FreshAfterPause />
      {featureStartUps.map(({ KeepInStep }, index) => KeepInStep && <KeepInStep key={index} />)}
    </>
  );
}
