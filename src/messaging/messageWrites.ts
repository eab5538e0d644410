import { userDetails } from '@/account/userDetails';
import { i18n } from '@/language/i18n';
import {
  createChatMessage,
  markAsReadChatMessage,
  sendChatMessage,
  type SupportThread,
} from '@/server-access/endpoints/messages';
import { createOutbox } from '@/server-access/outbox/createOutbox';
import { changeOf } from '@/server-access/pendingChanges';
import { queryClient } from '@/server-access/queryClient';
import { writeOptimistically } from '@/server-access/useOptimisticWrite';

import { readThread, readThreads, threadKey, threadsKey } from './queries';

/** A message that the user has written. The time tells it apart from others with the same text. */
interface Written {
  text: string;
  time: string;
}

interface NewThread extends Written {
  subject: string;
}

interface NewMessage extends Written {
  thread: number;
}

const messageOf = ({ text, time }: Written) => ({ user: text, time });

export const holds = ({ messages }: Pick<SupportThread, 'messages'>, { text, time }: Written): boolean =>
  messages?.some((message) => message.user === text && message.time === time) ?? false;

function sender() {
  const { user_strapi_id: id } = userDetails.getState();
  return { user_str: id === null ? undefined : String(id), language: i18n.getState().language };
}

/** Outbox of new conversations. Until the server has given one its id, it can't be opened. */
export const newThreads = createOutbox<NewThread, unknown>({
  kind: 'newThreads',
  send: ({ subject, ...written }) =>
    createChatMessage({ message: messageOf(written), subject, read: true, ...sender() }),
  async findSent({ subject, ...written }) {
    const alike = (await readThreads()).filter((thread) => thread.subject === subject);
    const threads = await Promise.all(alike.map(({ id }) => readThread(id)));
    return threads.filter((thread) => holds(thread, written));
  },
  changes: ({ subject, ...written }) => [
    changeOf<SupportThread[]>(threadsKey, (threads) => [
      { id: 0, subject, read: true, createdAt: written.time, messages: [messageOf(written)] },
      ...threads,
    ]),
  ],
  refetch: () => [threadsKey],
});

export const newMessages = createOutbox<NewMessage, unknown>({
  kind: 'newMessages',
  send: ({ thread, ...written }) =>
    sendChatMessage({ messageId: thread, message: messageOf(written), ...sender() }),
  findSent: async ({ thread, ...written }) =>
    [await readThread(thread)].filter((known) => holds(known, written)),
  queue: ({ thread }) => `support thread ${thread}`,
  changes: ({ thread, ...written }) => [
    changeOf<SupportThread>(threadKey(thread), (known) => ({
      ...known,
      messages: [...(known.messages ?? []), messageOf(written)],
    })),
  ],
  // A conversation that was loading when the message was sent lacks it, and is fetched again.
  refetch({ thread, ...written }) {
    const known = queryClient.getQueryData<SupportThread>(threadKey(thread));
    return known && holds(known, written) ? [] : [threadKey(thread)];
  },
});

/** Marks a conversation as read, even if the cached list says so already: a new answer may have come since. */
export const markAsRead = (id: number): Promise<unknown> =>
  writeOptimistically(
    {
      send: markAsReadChatMessage,
      changes: () => [
        changeOf<SupportThread[]>(threadsKey, (threads) =>
          threads.map((thread) => (thread.id === id ? { ...thread, read: true } : thread)),
        ),
      ],
      refetch: [threadsKey],
      queue: () => `support thread ${id} is read`,
    },
    id,
  );
