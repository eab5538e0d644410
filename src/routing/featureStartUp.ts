import type { ComponentType } from 'react';

import type { OutgoingKind } from '@/server-access/outbox/sendWaiting';

/** What a feature does by itself, without one of its screens being open. */
export interface FeatureStartUp {
  /** Loads ahead what its screens will ask for, once the first screen of a signed-in user stands. */
  prefetch?: (language: string) => Promise<unknown>;
  /** Runs while somebody is signed in, and shows nothing. */
  KeepInStep?: ComponentType;
  /** Where its outboxes are made, by their kinds: loaded when the device still keeps something for one of them. */
  outgoing?: Record<string, OutgoingKind>;
  /** Where a pressed notification leads, by the `type` of its data. The data come from outside. */
  opensFromNotification?: Record<string, (data: Record<string, unknown>) => void>;
}
