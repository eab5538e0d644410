import { QueryObserver } from '@tanstack/react-query';

import { forgetAccount } from './accountScope';
import { HttpError } from './httpClient';
import { changeOf, refetchAfterChanges } from './pendingChanges';
import { queryClient } from './queryClient';
import { hideToast, toastStore } from './toasts/toastStore';
import { writeOptimistically, type OptimisticWrite } from './useOptimisticWrite';

interface Note {
  id: number;
  text: string;
}

const key = ['notes'];
const notes = () => queryClient.getQueryData<Note[]>(key);

/** A promise that the test settles. */
function request<Result>() {
  let resolve!: (result: Result) => void;
  let reject!: (error: Error) => void;
  const answer = new Promise<Result>((done, fail) => {
    resolve = done;
    reject = fail;
  });
  return { answer, resolve, reject };
}

const addNote = (
  send: () => Promise<number>,
  text: string,
  extra: Partial<OptimisticWrite<string, number>> = {},
) =>
  writeOptimistically(
    {
      send,
      changes: (text, id = -1) => [changeOf<Note[]>(key, (notes) => [...notes, { id, text }])],
      ...extra,
    },
    text,
  );

const settled = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  forgetAccount();
  queryClient.setQueryData<Note[]>(key, [{ id: 1, text: 'kept' }]);
});

afterEach(() => toastStore.getState().toasts.forEach(({ id }) => hideToast(id)));

test('a row shows at once and gets its id from the answer', async () => {
  const { answer, resolve } = request<number>();
  const written = addNote(() => answer, 'new');
  expect(notes()).toContainEqual({ id: -1, text: 'new' });
  resolve(7);
  await written;
  expect(notes()).toEqual([
    { id: 1, text: 'kept' },
    { id: 7, text: 'new' },
  ]);
});

test('a refused write takes back what it changed, and nothing of the writes beside it', async () => {
  const [first, second] = [request<number>(), request<number>()];
  const refused = addNote(() => first.answer, 'refused');
  const accepted = addNote(() => second.answer, 'accepted');
  first.reject(new Error('503'));
  await expect(refused).rejects.toThrow('503');
  expect(notes()?.map(({ text }) => text)).toEqual(['kept', 'accepted']);
  expect(toastStore.getState().toasts).toHaveLength(1);
  second.resolve(8);
  await accepted;
  expect(notes()).toContainEqual({ id: 8, text: 'accepted' });
});

test('what arrived without an answer is there, although the user was told of a failure', async () => {
  const queryFn = async () => [{ id: 9, text: 'arrived' }];
  const stop = new QueryObserver(queryClient, { queryKey: key, queryFn }).subscribe(() => undefined);
  await expect(
    addNote(() => Promise.reject(new HttpError('timeout', '/notes')), 'arrived'),
  ).rejects.toThrow();
  await settled();
  expect(notes()).toEqual([{ id: 9, text: 'arrived' }]);
  stop();
});

test('what was read for the first time while it changed is read again', async () => {
  const answers = ['old', 'new'];
  const queryFn = async () => answers.shift();
  const stop = new QueryObserver(queryClient, { queryKey: ['draft'], queryFn }).subscribe(() => undefined);
  refetchAfterChanges(['draft']);
  await settled();
  await settled();
  expect(queryClient.getQueryData(['draft'])).toBe('new');
  stop();
});

test('whoever has no room for more is told so', async () => {
  const data = { error: { message: 'Full', details: { limit: 'records' } } };
  const answer = { status: 400, headers: new Headers(), data };
  const refused = addNote(() => Promise.reject(new HttpError('400', '/notes', answer)), 'refused');
  await expect(refused).rejects.toThrow('400');
  expect(toastStore.getState().toasts).toMatchObject([
    { description: 'You have as many of these as Velora can keep.' },
  ]);
});

test('quick taps on one thing travel one after the other, and the last one counts', async () => {
  queryClient.setQueryData(['liked'], false);
  const sent: boolean[] = [];
  const underway: (() => void)[] = [];
  const tap = (liked: boolean) =>
    writeOptimistically(
      {
        send: (liked: boolean) => {
          sent.push(liked);
          return new Promise<void>((resolve) => underway.push(resolve));
        },
        changes: (liked) => [changeOf<boolean>(['liked'], () => liked)],
        queue: () => 'like',
      },
      liked,
    );
  const taps = [tap(true), tap(false), tap(true)];
  expect(queryClient.getQueryData(['liked'])).toBe(true);
  await settled();
  expect(sent).toEqual([true]);
  for (let count = 1; count <= 3; count++) {
    underway[count - 1]?.();
    await settled();
    expect(queryClient.getQueryData(['liked'])).toBe(true);
  }
  await Promise.all(taps);
  expect(sent).toEqual([true, false, true]);
});

test('a list is fetched again only when the last write to it has arrived', async () => {
  const fetched = jest.fn(async () => [{ id: 1, text: 'from the server' }]);
  await queryClient.fetchQuery({ queryKey: key, queryFn: fetched, staleTime: 0 });
  const [first, second] = [request<number>(), request<number>()];
  const writes = [
    addNote(() => first.answer, 'one', { refetch: [['notes']] }),
    addNote(() => second.answer, 'two', { refetch: [['notes']] }),
  ];
  first.resolve(2);
  await writes[0];
  expect(queryClient.getQueryState(key)?.isInvalidated).toBe(false);
  second.resolve(3);
  await writes[1];
  expect(queryClient.getQueryState(key)?.isInvalidated).toBe(true);
});

test.each(['before', 'after'])(
  'what is written while the first answer is on its way shows, also when that comes %s the write has arrived',
  async (order) => {
    queryClient.removeQueries({ queryKey: key });
    const [first, write] = [request<Note[]>(), request<number>()];
    const queryFn = jest.fn(async () => [{ id: 7, text: 'new' }]);
    const screen = new QueryObserver(queryClient, { queryKey: key, queryFn, staleTime: Infinity });
    queryFn.mockReturnValueOnce(first.answer);
    const leave = screen.subscribe(() => undefined);
    const written = addNote(() => write.answer, 'new');
    if (order === 'before') {
      first.resolve([]);
      await settled();
      expect(notes()).toEqual([{ id: -1, text: 'new' }]);
    }
    write.resolve(7);
    await written;
    first.resolve([]);
    await settled();
    expect(notes()).toEqual([{ id: 7, text: 'new' }]);
    expect(queryFn).toHaveBeenCalledTimes(2);
    leave();
  },
);

test('an answer that arrives when its user has left touches nothing, and what still waited is not sent', async () => {
  const { answer, resolve } = request<number>();
  const late = jest.fn(async () => 9);
  const underway = addNote(() => answer, 'mine', { queue: () => 'list' });
  const waiting = addNote(late, 'mine too', { queue: () => 'list' });
  await settled();
  forgetAccount();
  queryClient.setQueryData<Note[]>(key, [{ id: 5, text: "the next user's" }]);
  resolve(7);
  await underway;
  await expect(waiting).rejects.toThrow();
  expect(late).not.toHaveBeenCalled();
  expect(notes()).toEqual([{ id: 5, text: "the next user's" }]);
  expect(toastStore.getState().toasts).toHaveLength(0);
});
