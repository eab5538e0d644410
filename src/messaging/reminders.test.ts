import { alertStore } from '@/design-system/overlays/alertStore';
import { notifications } from '@/platform/notifications/notifications';
import { storage } from '@/platform/storage/storage';
import { hideToast, toastStore } from '@/server-access/toasts/toastStore';

import { cancelNotification } from './cancelNotification';
import { scheduleExpirationReminder } from './scheduleExpirationReminder';

const gel = { id: 5, name: 'Gel', brand: 'Aqua+' };
const tomorrow = () => Date.now() + 86_400_000;
const toasts = () => toastStore.getState().toasts.map(({ kind, description }) => description ?? kind);

/** The browser's permission, and what the user answers when asked. */
const allow = (permission: string, answer = permission) =>
  Object.assign(globalThis, { Notification: { permission, requestPermission: async () => answer } });

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  alertStore.setState({ alerts: [] });
});
afterEach(async () => {
  await notifications.cancelAll();
  toastStore.getState().toasts.forEach(({ id }) => hideToast(id));
  Reflect.deleteProperty(globalThis, 'Notification');
});

test('an expiry reminder leads to the shelf, and is gone with its record when it is cancelled', async () => {
  allow('default', 'granted');
  const id = (await scheduleExpirationReminder(tomorrow(), 1, gel))!;
  const [pending] = await notifications.pending();
  expect(pending).toMatchObject({
    id,
    data: {
      type: 'expirationReminders',
      n: 1,
      product: gel,
      payload: { params: { params: { listName: 'shelf', fromNotification: 5 } } },
    },
  });
  expect(toasts()).toEqual(['success']);

  storage.set('notifications.expirationReminders.5', '{}');
  expect(await cancelNotification(id, '')).toBe(false);
  expect(await cancelNotification(id, 'expirationReminders.5')).toBe(true);
  expect(await notifications.pending()).toEqual([]);
  expect(storage.contains('notifications.expirationReminders.5')).toBe(false);
});

test('nothing is set for a time that has passed, nor for who wants no notifications', async () => {
  allow('granted');
  expect(await scheduleExpirationReminder(Date.now() - 1, 0, gel)).toBeNull();
  expect(toasts()).toEqual(['Failed']);

  allow('default', 'denied');
  expect(await scheduleExpirationReminder(tomorrow(), 1, gel)).toBeUndefined();
  expect(alertStore.getState().alerts).toHaveLength(0);
  allow('denied');
  expect(await scheduleExpirationReminder(tomorrow(), 1, gel)).toBeUndefined();
  expect(alertStore.getState().alerts).toHaveLength(1);
  expect(await notifications.pending()).toEqual([]);
});
