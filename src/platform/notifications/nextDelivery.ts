import type { NotificationTrigger } from './notificationEvents';

/** The first repetition after a moment, at the same time of day whatever the clocks did in between. */
export function nextDelivery(trigger: NotificationTrigger, after: number): number | undefined {
  if (!trigger.repeat) return undefined;
  const next = new Date(trigger.at);
  const days = trigger.repeat === 'daily' ? 1 : 7;
  while (next.getTime() <= after) next.setDate(next.getDate() + days);
  return next.getTime();
}
