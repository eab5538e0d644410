import type * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';

import { onAppStateChange } from '../app-state/appState';
import { within } from '../network/patience';
import { cacheFile } from '../files/cacheFile';
import { openStore } from '../storage/openStore';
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
import { nextDelivery, onWallClock } from './nextDelivery';

type Library = typeof Notifications;

/** Lazy, because the library registers for push messages as soon as it is loaded. */
const load = (): Promise<Library> => import('expo-notifications');

/** Android shows a notification only on a channel that exists: `createChannel` makes this one. */
const channelId = 'default';

/** The time of the first delivery travels with the notification: repeating triggers don't keep it. */
const triggerField = 'velora.trigger';

function permissionOf(
  { IosAuthorizationStatus }: Library,
  answer: Notifications.NotificationPermissionsStatus,
): NotificationPermission {
  if (answer.ios?.status === IosAuthorizationStatus.PROVISIONAL) return 2;
  if (answer.granted) return 1;
  return answer.status === 'undetermined' ? -1 : 0;
}

/** iOS rejects a notification whose data contain null. */
const withoutNulls = (data: object = {}): Record<string, unknown> =>
  JSON.parse(
    JSON.stringify(data, (_name, value: unknown) =>
      Array.isArray(value) ? value.filter((member) => member != null) : (value ?? undefined),
    ),
  );

/** Milliseconds that a reminder waits for its picture before it is set without one. */
const picturePatience = 5000;

/** iOS attachments must be local files. */
async function attachmentsOf(imageUrl?: string): Promise<Notifications.NotificationContentAttachmentIos[]> {
  if (!imageUrl || Platform.OS !== 'ios') return [];
  const url = await within(picturePatience, cacheFile(imageUrl)).catch(() => undefined);
  // The type requires fields as null, which the iOS implementation can't parse.
  const picture = { identifier: 'picture', url } as Notifications.NotificationContentAttachmentIos;
  return url?.startsWith('file:') ? [picture] : [];
}

async function contentOf({
  title,
  body,
  data,
  imageUrl,
}: NotificationContent): Promise<Notifications.NotificationContentInput> {
  return {
    title,
    body,
    data: withoutNulls(data),
    sound: 'default',
    vibrate: [500, 500],
    priority: 'high',
    attachments: await attachmentsOf(imageUrl),
  };
}

function triggerOf(
  { SchedulableTriggerInputTypes }: Library,
  { at, repeat }: NotificationTrigger,
): Notifications.SchedulableNotificationTriggerInput {
  const date = new Date(at);
  const time = { hour: date.getHours(), minute: date.getMinutes(), channelId };
  const { DAILY, DATE, WEEKLY } = SchedulableTriggerInputTypes;
  if (repeat === 'daily') return { type: DAILY, ...time };
  if (repeat === 'weekly') return { type: WEEKLY, weekday: date.getDay() + 1, ...time };
  return { type: DATE, date, channelId };
}

function localNotification({
  identifier,
  content,
  trigger,
}: Notifications.NotificationRequest): LocalNotification {
  const { [triggerField]: _, ...data } = content.data ?? {};
  const isPush = (trigger as { type?: unknown } | null | undefined)?.type === 'push';
  return { id: identifier, title: content.title ?? '', body: content.body ?? '', data, isPush };
}

function tell(
  type: NotificationEvent['type'],
  request: Notifications.NotificationRequest,
  foreground?: boolean,
): void {
  emitNotificationEvent({ type, detail: { notification: localNotification(request) } }, foreground);
}

/** Ids of delivered notifications that have been reported to the app already. */
const told = openStore('velora.told-notifications');

/**
 * No code runs when a notification is delivered in the background, so these are reported when the app comes to the
 * front.
 */
async function tellMissed({ getPresentedNotificationsAsync }: Library): Promise<void> {
  const shown = new Map(
    (await getPresentedNotificationsAsync()).map(({ request }) => [request.identifier, request]),
  );
  for (const id of told.getAllKeys()) if (!shown.has(id)) told.remove(id);
  for (const [id, request] of shown) {
    if (told.contains(id)) continue;
    told.set(id, true);
    tell('delivered', request, false);
  }
}

function listenToPhone(library: Library): () => void {
  library.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: false,
    }),
  });
  const press = ({ notification }: Notifications.NotificationResponse) => {
    library.clearLastNotificationResponse();
    tell('pressed', notification.request);
  };
  const received = library.addNotificationReceivedListener(({ request }) => {
    told.set(request.identifier, true);
    tell('delivered', request);
  });
  const answered = library.addNotificationResponseReceivedListener(press);
  // The press that started the app is read afterwards, because it came before this listener was there.
  const first = library.getLastNotificationResponse();
  if (first) press(first);

  const lookForMissed = () =>
    tellMissed(library).catch((error: unknown) => console.warn('Missed notifications stay unknown:', error));
  const stopWatching = onAppStateChange((state) => state === 'active' && void lookForMissed());
  void lookForMissed();
  return () => {
    received.remove();
    answered.remove();
    stopWatching();
  };
}

export const notifications = {
  async permission(): Promise<NotificationPermission> {
    const library = await load();
    return permissionOf(library, await library.getPermissionsAsync());
  },
  async requestPermission(): Promise<NotificationPermission> {
    const library = await load();
    const ios = {
      allowAlert: true,
      allowBadge: true,
      allowSound: true,
      provideAppNotificationSettings: true,
    };
    return permissionOf(library, await library.requestPermissionsAsync({ ios }));
  },
  async createChannel(channel: { name: string; description: string }): Promise<void> {
    const library = await load();
    await library.setNotificationChannelAsync(channelId, {
      ...channel,
      importance: library.AndroidImportance.DEFAULT,
      lockscreenVisibility: library.AndroidNotificationVisibility.PUBLIC,
      enableVibrate: true,
      showBadge: true,
    });
  },
  async schedule(
    content: NotificationContent,
    trigger: NotificationTrigger,
    known?: string,
  ): Promise<string> {
    refusePast(trigger);
    const library = await load();
    const data = { ...content.data, [triggerField]: onWallClock(trigger) };
    const id = await library.scheduleNotificationAsync({
      identifier: known,
      content: await contentOf({ ...content, data }),
      trigger: triggerOf(library, trigger),
    });
    emitNotificationEvent({ type: 'scheduled', detail: { notification: { ...content, id } } });
    return id;
  },
  async display(content: NotificationContent): Promise<string> {
    const { scheduleNotificationAsync } = await load();
    return scheduleNotificationAsync({ content: await contentOf(content), trigger: { channelId } });
  },
  /** Also removes a notification that is already shown. */
  async cancel(id: string): Promise<void> {
    const { cancelScheduledNotificationAsync, dismissNotificationAsync } = await load();
    await cancelScheduledNotificationAsync(id);
    await dismissNotificationAsync(id);
  },
  async cancelAll(): Promise<void> {
    const { cancelAllScheduledNotificationsAsync, dismissAllNotificationsAsync } = await load();
    await cancelAllScheduledNotificationsAsync();
    await dismissAllNotificationsAsync();
  },
  async pending(): Promise<PendingNotification[]> {
    const requests = await (await load()).getAllScheduledNotificationsAsync();
    return requests.map((request) => {
      const trigger = request.content.data?.[triggerField] as NotificationTrigger;
      const at = nextDelivery(trigger, Date.now()) ?? trigger.at;
      return { ...localNotification(request), trigger: { ...trigger, at } };
    });
  },
  async setBadge(count: number): Promise<void> {
    await (await load()).setBadgeCountAsync(count);
  },
  async raiseBadge(): Promise<void> {
    const { getBadgeCountAsync, setBadgeCountAsync } = await load();
    await setBadgeCountAsync((await getBadgeCountAsync()) + 1);
  },
  onEvent(listener: (event: NotificationEvent, foreground: boolean) => void): () => void {
    const remove = addNotificationListener(listener);
    const listening = load().then(listenToPhone);
    listening.catch((error: unknown) => console.warn('Notifications are not heard:', error));
    return () => {
      remove();
      listening.then((stop) => stop()).catch(() => undefined);
    };
  },
};
