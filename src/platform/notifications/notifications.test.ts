import { nextDelivery } from './nextDelivery';
import { notifications } from './notifications';

const at = (day: number, hours: number) => new Date(2026, 2, day, hours).getTime();

let delivered: string[];
let stopListening: () => void;

function openApp() {
  stopListening = notifications.onEvent(({ type, detail: { notification } }, foreground) => {
    const way = foreground ? '' : ', too late to tell';
    if (type === 'delivered') delivered.push(`${notification.title} at ${new Date().getHours()}${way}`);
  });
}

const pendingTimes = async () => (await notifications.pending()).map(({ trigger }) => trigger.at);

beforeEach(() => {
  jest.useFakeTimers({ now: at(27, 12) });
  delivered = [];
});

afterEach(async () => {
  stopListening();
  await notifications.cancelAll();
  jest.useRealTimers();
});

test('a daily reminder comes every day at its time, also across the change to summer time', async () => {
  openApp();
  await notifications.schedule({ title: 'Evening', body: '' }, { at: at(27, 20), repeat: 'daily' });
  jest.advanceTimersByTime(at(31, 12) - at(27, 12));
  expect(delivered).toEqual(Array(4).fill('Evening at 20'));
  expect(await pendingTimes()).toEqual([at(31, 20)]);
});

test('a clock that is put right changes neither the time of day nor the days of a reminder', async () => {
  openApp();
  await notifications.schedule({ title: 'Evening', body: '' }, { at: at(27, 20), repeat: 'daily' });
  jest.setSystemTime(new Date(2031, 0, 1, 20, 30));
  jest.advanceTimersByTime(60_000);
  jest.setSystemTime(at(28, 12));
  jest.advanceTimersByTime(at(31, 12) - at(28, 12));
  expect(delivered).toEqual(Array(4).fill('Evening at 20'));
});

test('a reminder set at eight in Madrid comes at eight in New York', () => {
  const trigger = { at: at(27, 2), wallClock: '2026-03-26T20:00:00', repeat: 'daily' } as const;
  expect(nextDelivery(trigger, at(28, 12))).toBe(at(28, 20));
});

test('what fell due while the app was closed is delivered once when it opens again', async () => {
  await notifications.schedule({ title: 'Tip', body: '' }, { at: at(27, 13) });
  await notifications.schedule({ title: 'Weekly', body: '' }, { at: at(1, 9), repeat: 'weekly' });
  await notifications.cancel(await notifications.schedule({ title: 'Gone', body: '' }, { at: at(27, 13) }));
  jest.clearAllTimers();
  jest.setSystemTime(at(30, 8));
  openApp();
  expect(delivered.sort()).toEqual(['Tip at 8', 'Weekly at 8, too late to tell']);
  expect(await pendingTimes()).toEqual([at(31 + 5, 9)]);
});
