import * as Notifications from 'expo-notifications';

import {
  addNotificationListener,
  emitNotificationEvent,
  type LocalNotification,
  type NotificationContent,
  type NotificationEvent,
  type NotificationPermission,
  type NotificationTrigger,
  type PendingNotification,
} from './notificationEvents';

const channelId = 'default';

/** The time of the first delivery travels with the notification: repeating triggers don't keep it. */
const triggerField = 'velora.trigger';

function permissionOf(
  answer: Awaited<ReturnType<typeof Notifications.getPermissionsAsync>>,
): NotificationPermission {
  if (answer.ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL) return 2;
  if (answer.granted) return 1;
  return answer.status === 'undetermined' ? -1 : 0;
}

function contentOf({
  title,
  body,
  data,
  imageUrl,
}: NotificationContent): Notifications.NotificationContentInput {
  return {
    title,
    body,
    data,
    sound: 'default',
    vibrate: [500, 500],
    priority: Notifications.AndroidNotificationPriority.HIGH,
    attachments: imageUrl ? [{ identifier: null, url: imageUrl, type: null }] : undefined,
  };
}

function triggerOf({ at, repeat }: NotificationTrigger): Notifications.SchedulableNotificationTriggerInput {
  const date = new Date(at);
  const time = { hour: date.getHours(), minute: date.getMinutes(), channelId };
  const { DAILY, DATE, WEEKLY } = Notifications.SchedulableTriggerInputTypes;
  if (repeat === 'daily') return { type: DAILY, ...time };
  if (repeat === 'weekly') return { type: WEEKLY, weekday: date.getDay() + 1, ...time };
  return { type: DATE, date, channelId };
}

function localNotification({ identifier, content }: Notifications.NotificationRequest): LocalNotification {
  const { [triggerField]: _, ...data } = content.data ?? {};
  return { id: identifier, title: content.title ?? '', body: content.body ?? '', data };
}

function listenToPhone(): () => void {
  Notifications.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: false,
    }),
  });
  const tell = (type: NotificationEvent['type'], request: Notifications.NotificationRequest) =>
    emitNotificationEvent({ type, detail: { notification: localNotification(request) } });
  const received = Notifications.addNotificationReceivedListener(({ request }) => tell('delivered', request));
  const answered = Notifications.addNotificationResponseReceivedListener(({ notification }) =>
    tell('pressed', notification.request),
  );
  return () => {
    received.remove();
    answered.remove();
  };
}

export const notifications = {
  async permission(): Promise<NotificationPermission> {
    return permissionOf(await Notifications.getPermissionsAsync());
  },
  async requestPermission(): Promise<NotificationPermission> {
    const ios = {
      allowAlert: true,
      allowBadge: true,
      allowSound: true,
      provideAppNotificationSettings: true,
    };
    return permissionOf(await Notifications.requestPermissionsAsync({ ios }));
  },
  async createChannel({ id, ...channel }: { id: string; name: string; description: string }): Promise<void> {
    await Notifications.setNotificationChannelAsync(id, {
      ...channel,
      importance: Notifications.AndroidImportance.DEFAULT,
      lockscreenVisibility: Notifications.AndroidNotificationVisibility.PUBLIC,
      enableVibrate: true,
      showBadge: true,
    });
  },
  async schedule(content: NotificationContent, trigger: NotificationTrigger): Promise<string> {
    const data = { ...content.data, [triggerField]: trigger };
    const id = await Notifications.scheduleNotificationAsync({
      content: contentOf({ ...content, data }),
      trigger: triggerOf(trigger),
    });
    emitNotificationEvent({ type: 'scheduled', detail: { notification: { ...content, id } } });
    return id;
  },
  display(content: NotificationContent): Promise<string> {
    return Notifications.scheduleNotificationAsync({ content: contentOf(content), trigger: { channelId } });
  },
  cancel: (id: string): Promise<void> => Notifications.cancelScheduledNotificationAsync(id),
  async cancelAll(): Promise<void> {
    await Notifications.cancelAllScheduledNotificationsAsync();
    await Notifications.dismissAllNotificationsAsync();
  },
  async pending(): Promise<PendingNotification[]> {
    const requests = await Notifications.getAllScheduledNotificationsAsync();
    return requests.map((request) => ({
      ...localNotification(request),
      trigger: request.content.data?.[triggerField] as NotificationTrigger,
    }));
  },
  async setBadge(count: number): Promise<void> {
    await Notifications.setBadgeCountAsync(count);
  },
  async raiseBadge(): Promise<void> {
    await Notifications.setBadgeCountAsync((await Notifications.getBadgeCountAsync()) + 1);
  },
  onEvent(listener: (event: NotificationEvent, foreground: boolean) => void): () => void {
    const remove = addNotificationListener(listener);
    const stopListening = listenToPhone();
    return () => {
      stopListening();
      remove();
    };
  },
};
