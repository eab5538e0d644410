import { useEffect } from 'react';

import type { FeatureStartUp } from '@/routing/featureStartUp';
import { whenIdle } from '@/platform/app-state/whenIdle';
import { inBackground } from '@/platform/crash-reports/inBackground';

import { keepReminders } from './keepReminders';

function KeepReminders() {
  useEffect(() => whenIdle(() => inBackground(keepReminders(), 'The reminders were not compared')), []);
  return null;
}

export const messagingStartUp: FeatureStartUp = {
  KeepInStep: KeepReminders,
  outgoing: {
    newThreads: { load: () => import('./messageWrites') },
    newMessages: { load: () => import('./messageWrites') },
  },
};
