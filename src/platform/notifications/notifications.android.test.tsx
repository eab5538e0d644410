import { act } from '@testing-library/react-native';
import { AppState, Platform } from 'react-native';

import { notifications } from './notifications';

const notificationOf = (identifier: string, trigger: object | null = null) => ({
  request: { identifier, content: { title: identifier }, trigger },
});

const mockPhone = {
  shown: [] as object[],
  /** The press that started the app. */
  firstPress: null as object | null,
  receive: (_notification: object): void => undefined,
  scheduled: [] as { content: { data: object; attachments: object[] } }[],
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
  SchedulableTriggerInputTypes: { DAILY: 'daily' },
  scheduleNotificationAsync: async (request: (typeof mockPhone.scheduled)[0]) => {
    mockPhone.scheduled.push(request);
    return 'reminder';
  },
}));

jest.mock('expo-file-system', () => {
  class File {
    uri: string;
    exists = false;
    parentDirectory = { exists: true };
    constructor(folder: string, name: string) {
      this.uri = `${folder}/${name}`;
    }
    static downloadFileAsync = async (_address: string, file: File) => file;
    move = async () => undefined;
  }
  return { File, Directory: File, Paths: { document: 'file:///documents', cache: 'file:///cache' } };
});

test('a phone tells the press that started the app, and once what arrived while it was away', async () => {
  let comeToFront: (state: 'active') => void = () => undefined;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    comeToFront = listener;
    return { remove: () => undefined };
  });
  const told: string[] = [];
  const [overnight, seen, meanwhile] = ['overnight', 'seen', 'meanwhile'].map((id) => notificationOf(id));

  mockPhone.firstPress = { notification: notificationOf('started', { type: 'push' }) };
  mockPhone.shown = [overnight!];
  await act(async () => {
    notifications.onEvent(({ type, detail: { notification } }, foreground) =>
      told.push(
        `${type} ${notification.id}${notification.isPush ? ' by push' : ''}${foreground ? ' in front' : ''}`,
      ),
    );
  });
  expect(told.splice(0)).toEqual(['pressed started by push in front', 'delivered overnight']);

  mockPhone.receive(seen!);
  mockPhone.shown = [overnight!, seen!, meanwhile!];
  await act(async () => comeToFront('active'));
  expect(told.splice(0)).toEqual(['delivered seen in front', 'delivered meanwhile']);
});

test('an iPhone gets a reminder without a single null, and its picture as a file', async () => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'ios');
  const data = {
    type: 'payload',
    payload: { stack: 'Routines', params: null, ids: [1, null] },
    from: undefined,
  };
  const imageUrl = 'https://velora.example/morning.jpg';
  await notifications.schedule({ title: 'Morning', body: 'Now', imageUrl, data }, { at: 0, repeat: 'daily' });
  const { content } = mockPhone.scheduled[0]!;
  expect(JSON.stringify(content)).not.toContain('null');
  expect(content.data).toMatchObject({ type: 'payload', payload: { stack: 'Routines', ids: [1] } });
  expect(content.attachments).toEqual([
    { identifier: expect.any(String), url: expect.stringMatching(/^file:.*\.jpg$/) },
  ]);
});
