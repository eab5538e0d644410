import dayjs from 'dayjs';

import type { NotificationTrigger } from './notificationEvents';

/** Adds the local time, so that repeating reminders keep it in another time zone. */
export const onWallClock = (trigger: NotificationTrigger): NotificationTrigger => ({
  ...trigger,
  ...(trigger.repeat && {
    wallClock: trigger.wallClock ?? dayjs(trigger.at).format('YYYY-MM-DDTHH:mm:ss'),
  }),
});

/** The first delivery after a moment; undefined when there is none any more. */
export function nextDelivery(
  { at, repeat, wallClock }: NotificationTrigger,
  after: number,
): number | undefined {
  if (!repeat) return at > after ? at : undefined;
  const next = new Date(wallClock ?? at);
  const days = repeat === 'daily' ? 1 : 7;
  while (next.getTime() <= after) next.setDate(next.getDate() + days);
  return next.getTime();
}
