import 'fake-indexeddb/auto';

import { wait } from '@/platform/clock/durations';
import { documents } from '@/platform/files/documents';
import { storage } from '@/platform/storage/storage';

import { forgetAccount } from '../accountScope';
import { HttpError } from '../httpClient';
import { toastStore } from '../toasts/toastStore';
import { createOutbox, type OutboxKind } from './createOutbox';
import { allEntries } from './entries';
import { sendWaiting } from './sendWaiting';

interface Message {
  text: string;
  photos?: string[];
}

let sent: string[];
/** The statuses with which the server refuses the next messages; 0 stands for no answer. */
let refusals: number[];
let kinds = 0;

function open(extra: Partial<OutboxKind<Message, { id: number }>> = {}) {
  const kind = `messages${++kinds}`;
  const outbox = createOutbox<Message, { id: number }>({
    kind,
    async send({ text }, before) {
      const status = refusals.shift();
      const response = status ? { status, headers: new Headers(), data: {} } : undefined;
      if (status !== undefined) throw new HttpError('Refused', '/messages', response);
      sent.push(before ? `${text} after ${(before as { id: number }).id}` : text);
      return { id: sent.length };
    },
    ...extra,
  });
  return { ...outbox, kind };
}

const texts = () => allEntries().map(({ content }) => (content as Message).text);
const toasts = () => toastStore.getState().toasts;

beforeEach(() => {
  [sent, refusals] = [[], []];
  storage.getAllKeys().forEach(storage.remove);
  forgetAccount();
});

test('what could not be sent waits on the device, is offered again and goes out with all others', async () => {
  const { add, keep, getAll } = open();
  refusals = [503];
  await expect(add({ text: 'first' })).rejects.toThrow();
  expect([getAll(), toasts()]).toMatchObject([[{ isRefused: true }], [{ action: {} }]]);
  keep({ text: 'second' });
  await sendWaiting();
  expect([sent, texts(), toasts()]).toEqual([['first', 'second'], [], []]);
});

test('an entry waits for another one and gets its answer', async () => {
  const threads = open();
  const { add } = open();
  refusals = [0, 0];
  const thread = threads.add({ text: 'thread' }, { key: 'new' });
  const message = add({ text: 'message' }, { after: `${threads.kind}/new` });
  expect((await Promise.allSettled([thread, message])).map(({ status }) => status)).toEqual([
    'rejected',
    'rejected',
  ]);
  refusals = [];
  await sendWaiting();
  expect(sent).toEqual(['thread', 'message after 1']);
});

test('a photo is seen once the device has kept it: whoever closes the app then finds it again', async () => {
  const copies: Promise<string | undefined>[] = [];
  const { add, kind } = open({
    changes() {
      copies.push(documents.addressOf(`pictures/outbox-${kind}-face-0`));
      return [];
    },
  });
  await add({ text: 'me', photos: ['data:image/png;base64,iVBORw0KGgo='] }, { key: 'face' });
  expect(await copies[0]).toBeDefined();
});

test('what is changed while it is on its way is sent once more, and the last word counts', async () => {
  const { add } = open();
  await Promise.all([add({ text: 'one' }, { key: 'note' }), add({ text: 'two' }, { key: 'note' })]);
  expect([sent.at(-1), texts()]).toEqual(['two', []]);
});

test('what is changed while the server refuses it is sent at once', async () => {
  let changed: Promise<unknown> | undefined;
  const { add } = open({
    async send({ text }) {
      if (changed) return { id: sent.push(text) };
      await wait(5);
      changed = add({ text: 'two' }, { key: 'note' });
      throw new HttpError('Refused', '/messages', { status: 503, headers: new Headers(), data: {} });
    },
  });
  await expect(add({ text: 'one' }, { key: 'note' })).rejects.toThrow();
  const refusedAt = Date.now();
  await changed;
  expect([sent, Date.now() - refusedAt < 5_000]).toEqual([['two'], true]);
});

test('what was changed after a try that nobody answered is sent when that can no longer arrive after it', async () => {
  const triedAt = Date.now() - 9_800;
  const { kind, send } = open();
  const entry = { kind, key: 'name', content: { text: 'second' }, since: triedAt + 1, triedAt };
  storage.set(`outbox/${kind}/name`, JSON.stringify(entry));
  await send('name');
  expect([sent, Date.now() - triedAt > 9_900]).toEqual([['second'], true]);
});

test('what the server still works on when the app gives up is not sent twice', async () => {
  const onServer: { id: number }[] = [];
  let tries = 0;
  const { add, kind, send } = open({
    async send() {
      tries += 1;
      // The request takes half a minute.
      const now = Date.now() + 30_000;
      jest.spyOn(Date, 'now').mockImplementation(() => now);
      throw new HttpError('timeout', '/messages');
    },
    findSent: async () => onServer.splice(0),
  });
  await expect(add({ text: 'slow' }, { key: 'one' })).rejects.toThrow();
  setTimeout(() => onServer.push({ id: 1 }), 100);
  await send('one');
  jest.restoreAllMocks();
  expect([tries, allEntries().filter((entry) => entry.kind === kind)]).toEqual([1, []]);
});

test('what the server will never take goes back to the feature', async () => {
  const given: string[] = [];
  const { add } = open({ onRefusal: (_, { text }) => given.push(text) });
  refusals = [400, 401];
  await Promise.allSettled([add({ text: 'too long' }), add({ text: 'signed out' })]);
  expect([given, texts()]).toEqual([['too long'], ['signed out']]);
});

test('of two that are alike, the one that arrived is not taken for the other', async () => {
  const onServer = () => sent.map((text, place) => ({ id: place + 1, text }));
  const alike = async ({ text }: Message) => onServer().filter((other) => other.text === text);
  const { add } = open({ findSent: alike, findEarlier: alike });
  await add({ text: 'ok' });
  refusals = [503];
  await expect(add({ text: 'ok' })).rejects.toThrow();
  await add({ text: 'ok' });
  await sendWaiting();
  expect(sent).toEqual(['ok', 'ok', 'ok']);
});

test('what damaged storage holds in place of an entry is passed over with a warning', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const { keep, kind } = open();
  ['[1,null]', '{}', `{"kind":"${kind}","key":"x"}`, '{'].forEach((text, place) =>
    storage.set(`outbox/${kind}/${place}`, text),
  );
  keep({ text: 'whole' });
  await sendWaiting();
  expect(sent).toEqual(['whole']);
  expect(warn).toHaveBeenCalledWith(expect.stringContaining(`"outbox/${kind}/3"`));
});

test('nothing of one user is sent for the next', async () => {
  const { add } = open();
  const [first, second] = [add({ text: 'one' }), add({ text: 'two' })];
  forgetAccount();
  await Promise.allSettled([first, second]);
  expect([sent, toasts()]).toEqual([[], []]);
});
