import { isAppActive } from '../app-state/appState';

/** The user's permission: not yet asked for, refused, given, or given for quiet notifications. */
export type NotificationPermission = -1 | 0 | 1 | 2;

export interface NotificationContent {
  title: string;
  body: string;
  data?: Record<string, unknown>;
  /** A large picture below the text. */
  imageUrl?: string;
}

export interface LocalNotification extends NotificationContent {
  id: string;
  /** Whether the notification came as a push message; all others are reminders that the app sets itself. */
  isPush?: boolean;
}

export interface NotificationTrigger {
  /** First delivery, in milliseconds since the epoch. */
  at: number;
  repeat?: 'daily' | 'weekly';
  /** The local time of the first delivery, "YYYY-MM-DDTHH:mm:ss", where it repeats. */
  wallClock?: string;
}

export interface PendingNotification extends LocalNotification {
  trigger: NotificationTrigger;
}

export interface NotificationEvent {
  type: 'scheduled' | 'delivered' | 'pressed' | 'dismissed';
  detail: { notification: LocalNotification };
}

/** Phones would deliver a trigger in the past at once. */
export function refusePast({ at, repeat }: NotificationTrigger): void {
  if (!repeat && at <= Date.now()) throw new Error('The time of the notification has passed');
}

type Listener = (event: NotificationEvent, foreground: boolean) => void;

const listeners = new Set<Listener>();
/**
 * The press on a notification can start the app, before anybody listens: its event is kept for the first listener.
 */
let missed: NotificationEvent[] = [];

/** Tells an event to the app. Tests send events by hand with it. */
export function emitNotificationEvent(event: NotificationEvent, foreground = isAppActive()): void {
  if (listeners.size === 0) missed.push(event);
  for (const listener of listeners) listener(event, foreground);
}

export function addNotificationListener(listener: Listener): () => void {
  listeners.add(listener);
  const waiting = missed;
  missed = [];
  waiting.forEach((event) => emitNotificationEvent(event));
  return () => void listeners.delete(listener);
}
