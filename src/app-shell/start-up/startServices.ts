import { writtenToday } from '@/messaging/expiryTexts';
import { findNotificationWaysWith } from '@/messaging/followNotification';
import { handleNotificationEvent } from '@/messaging/handleNotificationEvent';
import { inBackground } from '@/platform/crash-reports/inBackground';
import { notifications } from '@/platform/notifications/notifications';
import { crashLog } from '@/server-access/reporting/crashLog';

import { initializeHighPriority } from './initializeHighPriority';
import { initializeLowPriority } from './initializeLowPriority';

/** Finds the feature that opens a kind of notification; features are loaded when one is tapped. */
export async function findNotificationWay(type: string) {
  const { featureStartUps } = await import('./featureStartUps');
  const tables = featureStartUps.map(({ opensFromNotification }) => opensFromNotification ?? {});
  return tables.find((table) => Object.hasOwn(table, type))?.[type];
}

/** Starts all background services without delaying the screens, and returns a function that stops listening. */
export function startServices(): () => void {
  inBackground(initializeHighPriority(), 'High priority init failed');
  findNotificationWaysWith(findNotificationWay);
  const stopListening = notifications.onEvent(handleNotificationEvent, writtenToday);
  initializeLowPriority();
  crashLog('App initialization complete');
  return stopListening;
}
