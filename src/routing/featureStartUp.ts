import type { ComponentType } from 'react';

import type { OutgoingKind } from '@/server-access/outbox/sendWaiting';

/** What a feature does by itself, without one of its screens being open. */
export interface FeatureStartUp {
  /** Prefetches what the feature's screens will ask for, once the first screen of a signed-in user stands. */
  prefetch?: (language: string) => Promise<unknown>;
  /** A component that is mounted while somebody is signed in, and shows nothing. */
  KeepInStep?: ComponentType;
  /**
   * The files that create the feature's outboxes, by kind: imported when the device still keeps an entry of that kind.
   */
  outgoing?: Record<string, OutgoingKind>;
  /** Where a pressed notification leads, by the `type` of its data. The data come from outside. */
  opensFromNotification?: Record<string, (data: Record<string, unknown>) => void>;
}
