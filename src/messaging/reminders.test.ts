import dayjs from 'dayjs';

import { alertStore } from '@/design-system/overlays/alertStore';
import { addTexts, setLanguage } from '@/language/i18n';
import { t } from '@/language/t';
import { notifications } from '@/platform/notifications/notifications';
import { storage } from '@/platform/storage/storage';
import { hideToast, toastStore } from '@/server-access/toasts/toastStore';

import { cancelNotification } from './cancelNotification';
import { writtenToday } from './expiryTexts';
import { keepReminders, translateReminders } from './keepReminders';
import { editNotification, scheduleNotification } from './localNotifications';
import { setRoutineReminder } from './routineReminder';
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

test.each([
  [0, 'will expire in 2 days'],
  [1, 'will expire in 1 day!'],
  [2, 'expires today'],
  [3, "Please don't use Gel by Aqua+ any more"],
])('a reminder that comes %i days late says what is true by then', async (daysLate, text) => {
  allow('granted');
  await scheduleExpirationReminder(tomorrow(), 2, gel);
  const [pending] = await notifications.pending();
  const due = dayjs().subtract(daysLate, 'day').valueOf();
  expect(writtenToday(pending!, due).body).toContain(text);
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

test('a reminder is found by its name, and a changed one takes the place of the old', async () => {
  const texts = { title: 'faceScanner.lastScanBox', body: 'faceScanner.lastScanMoreThanMonthAgo' } as const;
  const notification_data = { ...texts, action_data: { type: 'payload' } };
  const request = { timeOfDay: '8:30 PM', storageName: 'faceScanReminder', notification_data };
  const recordOf = (name: string) => JSON.parse(storage.getString(`notifications.${name}`) ?? 'null');
  const first = (await scheduleNotification(request))!;
  expect(recordOf('faceScanReminder')).toEqual({ timeOfDay: '8:30 PM', frequency: 'once', id: first });
  expect(recordOf(first)).toMatchObject({ title: t(texts.title), type: 'payload', id: first });

  const daily = (await editNotification(first, { ...request, frequency: 'daily' }))!;
  expect((await notifications.pending()).map(({ id }) => id)).toEqual([daily]);
  expect([recordOf(first), recordOf(daily), recordOf('faceScanReminder').id]).toEqual([null, null, daily]);

  expect(await editNotification(daily, { ...request, timeOfDay: 'noon' })).toBeNull();
  expect(toasts()).toEqual([
    'Invalid timeOfDay format. Use "hh:mm A" or "HH:mm".',
    'Failed to schedule new notification',
  ]);
  expect([recordOf('faceScanReminder'), await notifications.pending()]).toEqual([null, []]);
});

test('after a reinstall nobody is reminded of what the app has forgotten, and of all that it remembers', async () => {
  allow('granted');
  const recordOf = (half: string) => JSON.parse(storage.getString(`notifications.${half}_routine`) ?? 'null');
  await setRoutineReminder('pm', '20:30');
  const [lost] = await notifications.pending();
  await notifications.cancelAll();
  // The device is now six time zones away from where the reminder was set.
  const record = recordOf('pm');
  const time = record.time + 6 * 3_600_000;
  storage.set('notifications.pm_routine', JSON.stringify({ ...record, time }));
  await keepReminders();
  const [restored, ...others] = await notifications.pending();
  expect([restored!.trigger, others]).toEqual([lost!.trigger, []]);
  expect(recordOf('pm')).toMatchObject({ id: restored!.id, timeOfDay: '8:30 PM' });
  await keepReminders();
  expect(await notifications.pending()).toEqual([restored]);

  for (const key of storage.getAllKeys()) storage.remove(key);
  await keepReminders();
  expect(await notifications.pending()).toEqual([]);
});

test('reminders that wait follow the language, and can still be taken back', async () => {
  allow('granted');
  await setRoutineReminder('am', '07:15');
  await scheduleExpirationReminder(tomorrow(), 2, gel);
  const before = await notifications.pending();
  addTexts('es', {
    routines: { dailyReminder: 'Recordatorio diario' },
    expiryRemindersSetup: { reminderBody: '{{name}} caduca en {{n}} días' },
  });
  setLanguage('es');
  await translateReminders();
  setLanguage('en');
  const after = await notifications.pending();
  expect(after.map(({ id, trigger }) => [id, trigger])).toEqual(
    before.map(({ id, trigger }) => [id, trigger]),
  );
  expect(after.map(({ title, body }) => [title, body])).toEqual(
    expect.arrayContaining([
      ['Recordatorio diario', expect.any(String)],
      [expect.any(String), 'Gel caduca en 2 días'],
    ]),
  );
});
