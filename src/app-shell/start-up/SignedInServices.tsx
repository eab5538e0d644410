import { useEffect } from 'react';

import { useLanguage } from '@/language/useTranslate';
import { whenIdle } from '@/platform/app-state/whenIdle';

import { featureStartUps } from './featureStartUps';
import { FreshAfterPause } from './FreshAfterPause';
import { OutboxInStep } from './OutboxInStep';

/** One feature after another, so that prefetching doesn't delay the requests of the visible screen. */
async function prefetchAll(language: string): Promise<void> {
  for (const { prefetch } of featureStartUps) {
    await prefetch?.(language).catch((error: unknown) => console.log('Loading ahead failed:', error));
  }
}

/** What the features do while somebody is signed in, beside the screens. */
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
