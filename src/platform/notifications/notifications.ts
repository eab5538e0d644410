import { randomId } from '../random/randomId';
import {
  addNotificationListener,
  emitNotificationEvent,
  refusePast,
  type LocalNotification,
  type NotificationContent,
  type NotificationEvent,
  type NotificationPermission,
  type NotificationTrigger,
  type PendingNotification,
} from './notificationEvents';
import { nextDelivery } from './nextDelivery';
import { dropPending, keepPending, pendingNotifications } from './pendingNotifications';

/**
 * Timers pause while the computer sleeps and don't follow changes of its clock, so due reminders are looked for at
 * least this often.
 */
const longestWait = 60 * 1000;
const hour = 60 * 60 * 1000;

const permissions: Record<string, NotificationPermission> = { default: -1, denied: 0, granted: 1 };

let timer: ReturnType<typeof setTimeout> | undefined;
let badge = 0;
let writtenNow = (notification: LocalNotification, _due: number) => notification;
/** Notifications shown since the page was loaded, by id. */
const shown = new Map<string, Notification>();

function takeBack(id: string): void {
  shown.get(id)?.close();
  shown.delete(id);
}

const canNotify = () => typeof Notification !== 'undefined';

/** A repeating reminder that was missed more than an hour ago is dropped, not shown late. */
function isStale({ trigger }: PendingNotification, now: number): boolean {
  return Boolean(trigger.repeat) && nextDelivery(trigger, now - hour)! > now;
}

function show(notification: LocalNotification): void {
  emitNotificationEvent({ type: 'delivered', detail: { notification } });
  if (!canNotify() || Notification.permission !== 'granted') return;
  const { id, title, body, imageUrl } = notification;
  try {
    shown.set(id, new Notification(title, { body, tag: id, icon: imageUrl }));
    shown.get(id)?.addEventListener('click', () => {
      window.focus();
      takeBack(id);
      emitNotificationEvent({ type: 'pressed', detail: { notification } });
    });
  } catch {
    // Browsers on phones only show notifications of installed apps. The app itself already knows of the delivery.
  }
}

function deliverDue(): void {
  const now = Date.now();
  for (const pending of pendingNotifications()) {
    if (pending.trigger.at > now) continue;
    if (pending.trigger.repeat) keepPending(pending);
    else dropPending(pending.id);
    const { trigger: _, ...notification } = pending;
    if (isStale(pending, now)) emitNotificationEvent({ type: 'delivered', detail: { notification } }, false);
    else show(writtenNow(notification, pending.trigger.at));
  }
  waitForNext();
}

function waitForNext(): void {
  clearTimeout(timer);
  const times = pendingNotifications().map(({ trigger }) => trigger.at - Date.now());
  if (times.length > 0) timer = setTimeout(deliverDue, Math.max(0, Math.min(longestWait, ...times)));
}

/**
 * Reminders of the browser: they are delivered while the app is open, and those that fell due in between when
 * it opens again.
 */
export const notifications = {
  async permission(): Promise<NotificationPermission> {
    return canNotify() ? (permissions[Notification.permission] ?? 0) : 0;
  },
  async requestPermission(): Promise<NotificationPermission> {
    return canNotify() ? (permissions[await Notification.requestPermission()] ?? 0) : 0;
  },
  /** Only Android sorts notifications into channels. */
  async createChannel(_channel: { name: string; description: string }): Promise<void> {},
  /** Replaces a waiting notification with the same id. */
  async schedule(
    content: NotificationContent,
    trigger: NotificationTrigger,
    id = randomId(),
  ): Promise<string> {
    refusePast(trigger);
    const notification = { ...content, id };
    keepPending({ ...notification, trigger });
    waitForNext();
    emitNotificationEvent({ type: 'scheduled', detail: { notification } });
    return notification.id;
  },
  async display(content: NotificationContent): Promise<string> {
    const notification = { ...content, id: randomId() };
    show(notification);
    return notification.id;
  },
  /** Also removes a notification that is already shown. */
  async cancel(id: string): Promise<void> {
    takeBack(id);
    dropPending(id);
    waitForNext();
  },
  async cancelAll(): Promise<void> {
    for (const id of shown.keys()) takeBack(id);
    for (const { id } of pendingNotifications()) dropPending(id);
    clearTimeout(timer);
  },
  async pending(): Promise<PendingNotification[]> {
    return pendingNotifications();
  },
  async setBadge(count: number): Promise<void> {
    badge = count;
    if (typeof navigator !== 'undefined') await navigator.setAppBadge?.(count);
  },
  async raiseBadge(): Promise<void> {
    await notifications.setBadge(badge + 1);
  },
  /**
   * Calls back with each event and whether the app was in the foreground. Reminders may be late: `written` gives the
   * text that fits when they are shown.
   */
  onEvent(
    listener: (event: NotificationEvent, foreground: boolean) => void,
    written = writtenNow,
  ): () => void {
    writtenNow = written;
    const remove = addNotificationListener(listener);
    deliverDue();
    return remove;
  },
};
