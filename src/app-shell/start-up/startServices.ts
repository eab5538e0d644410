import { handleNotificationEvent } from '@/messaging/handleNotificationEvent';
import { notifications } from '@/platform/notifications/notifications';
import { crashLog } from '@/server-access/reporting/crashLog';

import { initializeHighPriority } from './initializeHighPriority';
import { initializeLowPriority } from './initializeLowPriority';

/** Everything that runs behind the screens; none of it holds them up. Answers how to stop listening. */
export function startServices(): () => void {
  initializeHighPriority().catch((error: unknown) => console.warn('High priority init failed:', error));
  const stopListening = notifications.onEvent(handleNotificationEvent);
  initializeLowPriority();
  crashLog('App initialization complete');
  return stopListening;
}
