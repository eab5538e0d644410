import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { notifications } from './notifications';

const notificationOf = (identifier: string) => ({ request: { identifier, content: { title: identifier } } });

const mockPhone = {
  shown: [] as object[],
  /** The press that started the app. */
  firstPress: null as object | null,
  receive: (_notification: object): void => undefined,
};

jest.mock('expo-notifications', () => ({
  setNotificationHandler: () => undefined,
  addNotificationReceivedListener(listener: typeof mockPhone.receive) {
    mockPhone.receive = listener;
    return { remove: () => undefined };
  },
  addNotificationResponseReceivedListener: () => ({ remove: () => undefined }),
  getLastNotificationResponse: () => mockPhone.firstPress,
  clearLastNotificationResponse: () => (mockPhone.firstPress = null),
  getPresentedNotificationsAsync: async () => mockPhone.shown,
}));

test('a phone tells the press that started the app, and once what arrived while it was away', async () => {
  let comeToFront: (state: 'active') => void = () => undefined;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    comeToFront = listener;
    return { remove: () => undefined };
  });
  const told: string[] = [];
  const [overnight, seen, meanwhile] = ['overnight', 'seen', 'meanwhile'].map(notificationOf);

  mockPhone.firstPress = { notification: notificationOf('started') };
  mockPhone.shown = [overnight!];
  await act(async () => {
    notifications.onEvent(({ type, detail }, foreground) =>
      told.push(`${type} ${detail.notification.id}${foreground ? ' in front' : ''}`),
    );
  });
  expect(told.splice(0)).toEqual(['pressed started in front', 'delivered overnight']);

  mockPhone.receive(seen!);
  mockPhone.shown = [overnight!, seen!, meanwhile!];
  await act(async () => comeToFront('active'));
  expect(told.splice(0)).toEqual(['delivered seen in front', 'delivered meanwhile']);
});
