import { readableText } from '@/language/readableText';

import { HttpError, type ServerContext, type ServerRequest } from '../../frame/service';
import { getShape } from '../collections/shape';
import { readRow, type ContentStore, type RecordData, type Row } from '../contentStore';
import { singleAnswer } from '../query/answers';
import { recordOf } from '../query/given';
import { present } from '../query/readRecords';
import { plainRecords } from '../query/recordQuery';
import { sql } from '../query/sql';
import { limitMet } from '../write/limitMet';
import { createRecord, ownRow } from '../write/writeRecords';
import type { Actions, Call } from './action';

const threads = getShape('message-users');

/** The longest conversation, in characters: six thousand messages. Each new message rewrites the whole record. */
const longestThread = 2_000_000;

/** The support chat. Its bodies aren't wrapped in `data`. */
export const messageActions: Actions = {
  'POST message-users/create': (call) => {
    const message = userMessage(call);
    return call.store.transaction(() => {
      const thread = createRecord(call.store, threads, call.body, call.viewer);
      return answer(call, call.store.update(threads.name, thread, { messages: [message] }));
    });
  },

  'POST message-users/add': (call) => {
    const { store, viewer, body } = call;
    const thread = ownRow(store, threads, Number(recordOf(body).messageId), viewer);
    if (thread.data.length > longestThread) {
      throw limitMet('conversation', 'This conversation is full.');
    }
    const { messages = [], readOnly } = readRow(thread) as RecordData & { messages?: unknown[] };
    if (readOnly) throw new HttpError(400, "This conversation can't be answered");
    return answer(call, store.update(threads.name, thread, { messages: [...messages, userMessage(call)] }));
  },
};

/**
 * How somebody of the staff talks with users, with `Authorization: Staff <STAFF_KEY>`: `GET /api/staff/messages` lists
 * the threads that wait for an answer, `POST` gives one as {messageId, text, button?}. The thread is unread then.
 * Without the setting there is no such address.
 */
export async function talkAsStaff(store: ContentStore, context: ServerContext, request: ServerRequest) {
  const key = process.env.STAFF_KEY;
  if (!key || request.headers.authorization !== `Staff ${key}`) throw new HttpError(404, 'Not Found');
  if (request.method === 'GET') return waitingThreads(store);
  const { messageId, text, button } = (await request.json()) as RecordData;
  const thread = store.find(threads.name, messageId);
  if (!thread || typeof text !== 'string')
    throw new HttpError(400, 'messageId and text must name a thread and an answer');
  const message = { velora: text, time: new Date(context.now()).toISOString(), button };
  store.update(threads.name, thread, { messages: [...messagesOf(thread), message], read: false });
  return { messageId: thread.id };
}

const messagesOf = (thread: Row) => (readRow(thread) as { messages?: RecordData[] }).messages ?? [];

/** How many threads the staff sees at a time, and how many messages of each: even long ones fit into an answer. */
const listed = { threads: 50, messages: 5 };

/** The threads that have waited longest, one of each user, so that nobody's many threads hide those of others. */
const waitingThreads = (store: ContentStore) => {
  const isWaiting = `data ->> '$.messages[#-1].user' IS NOT NULL`;
  const firstOfEach = `SELECT min(id) FROM "${threads.name}" WHERE ${isWaiting} GROUP BY owner`;
  return store
    .rows(threads.name, sql(`WHERE t.id IN (${firstOfEach}) ORDER BY t.updatedAt LIMIT ?`, listed.threads))
    .map((thread) => ({
      messageId: thread.id,
      subject: readRow(thread).subject,
      messages: messagesOf(thread).slice(-listed.messages),
    }));
};

function userMessage({ body, context }: Call) {
  const { user: text, time } = recordOf(recordOf(body).message);
  if (typeof text !== 'string' || !readableText(text)) throw new HttpError(400, 'The message has no text');
  // The app recognises its message by this time when the answer to the request was lost.
  const isTime = typeof time === 'string' && !Number.isNaN(Date.parse(time));
  return { user: text, time: isTime ? time : new Date(context.now()).toISOString() };
}

function answer({ store, viewer }: Call, thread: Row) {
  return singleAnswer(present(store, threads, [thread], plainRecords, viewer)[0]);
}
