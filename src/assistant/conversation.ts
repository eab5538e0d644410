import { createStore } from 'zustand';

import { careOf } from '@/account/careOf';
import { userDetails } from '@/account/userDetails';
import { t } from '@/language/t';
import { readLine } from '@/markup/markupLines';
import { wait } from '@/platform/clock/durations';
import { throttle } from '@/platform/clock/throttle';
import { changeDraft, dropDraft, readDraft } from '@/platform/storage/drafts';
import { storage } from '@/platform/storage/storage';
import { determinedCurrencyCode } from '@/product-knowledge/shopping/prices';
import { careExtras } from '@/product-search/searchCare';
import { onLogout, sameAccount } from '@/server-access/accountScope';
import { askAssistant } from '@/server-access/outside-services/askAssistant';

import { createAnswerReader, type Answer } from './answerReader';
import { threadPrefix } from './earlierThreads';
import { words } from './words';

export interface AssistantChatMessage extends Omit<Answer, 'text'> {
  id: string;
  message: string;
  author: 'user' | 'Velora';
  /** Drawn without markup, since the name of a product may look like some. */
  isPlain?: boolean;
}

interface AssistantChatState {
  messages: readonly AssistantChatMessage[];
  /** How many answers are awaited or still coming in. */
  awaited: number;
  /** The ID that the assistant gives this conversation with its first answer. */
  thread?: string;
}

/** What the chat is about, if not about everything. */
export interface ChatSubject {
  product?: { name?: string | null };
}

export type Conversation = ReturnType<typeof createConversation>;

/** The conversations since the app was started, by the ID that the assistant gave them. */
const conversations = new Map<string, Conversation>();
onLogout(() => conversations.clear());

/** The draft of the text field. A question is kept in it until it is answered, in case the page is reloaded. */
export const questionDraft = 'assistant';
const draftText = () => readDraft<{ text: string }>(questionDraft).text;

const waiting = '...';
/** Milliseconds between two renderings of a growing answer: nobody reads faster. */
const pause = 50;
/** Milliseconds that a question waits for the ID of its conversation: the question before may never be answered. */
const patience = 10_000;

let latest = 0;
/** Unique even for two messages of the same millisecond. */
const idOf = (kind: 'user' | 'msg' | 'error') => `${kind}-${(latest = Math.max(latest + 1, Date.now()))}`;

/**
 * Fills in what the assistant leaves to the app, such as "[skin_type]", but only in words: in the address of a picture
 * or a video, it would tell their server what the profile holds.
 */
function replacePlaceholders(text: string): string {
  const { skinType, skinConcerns } = userDetails.getState();
  const concerns = skinConcerns.map((concern) => t(concern)).join(', ');
  const fill = (line: string) => {
    const filled = line
      // "Oily skin" is the whole name: a text that goes on with "skin" would say it twice.
      .replace(/(\bpiel )?\[skin_type\]( (skin|Haut)\b)?/gi, (gap) =>
        skinType ? t(skinType) : gap.replace(/\[.*\]/, t(words.unknownSkin)),
      )
      .replaceAll('[skin_concerns]', () => concerns || t(words.noConcerns));
    return 'text' in (readLine(filled) ?? {}) ? filled : line;
  };
  return text.split('\n').map(fill).join('\n');
}

function createRequestBody(prompt: string, thread: string | undefined, subject: ChatSubject | undefined) {
  const user = userDetails.getState();
  const { isPregnant, isTeenager, isBelow15 } = careOf(user);
  return {
    prompt,
    thread_id: thread ?? '',
    provider: 'vertexai',
    mode: 'product',
    use_RAG: 'short',
    rag_provider: 'local_small',
    debug: 'True',
    use_cache: 'False',
    storage: 'firestore',
    user_details: {
      skin_type: user.skinType ?? '',
      skin_concerns: user.skinConcerns,
      // Pregnancy and youth are sent because retinol suits neither. All other choices of the profile stay private.
      preferences: careExtras({ isPregnant }),
      ...(isTeenager && { age_group: isBelow15 ? 'child' : 'teenager' }),
      experience: 'optimizer',
      currency: determinedCurrencyCode(),
      ...(subject?.product && { product: subject.product }),
    },
  };
}

/** The messages of a conversation. Answers also arrive while no screen shows it. */
export function createConversation(subject?: ChatSubject, thread?: string) {
  const greeting = subject ? t(words.aboutProduct, { name: subject.product?.name ?? '' }) : t(words.greeting);
  const chat = createStore<AssistantChatState>(() => ({
    messages: [{ id: 'initial-1', message: greeting, author: 'Velora', isPlain: true }],
    awaited: 0,
    thread,
  }));

  const add = (more: AssistantChatMessage[], awaited: number) =>
    chat.setState((before) => ({
      messages: [...before.messages, ...more],
      awaited: before.awaited + awaited,
    }));

  function show(id: string, { text, ...extras }: Answer): void {
    const answered = text ? { ...extras, message: replacePlaceholders(text) } : extras;
    chat.setState(({ messages }) => ({
      messages: messages.map((message) => (message.id === id ? { ...message, ...answered } : message)),
    }));
  }

  const conversation = { chat, ask };

  // A second question has to wait for the ID of the conversation: without it, it would begin another one.
  let open = () => {};
  const opened = new Promise<void>((resolve) => (open = resolve));
  if (thread) open();
  let latestAnswer = Promise.resolve();

  function keepThread(id: string, askedAt: Date): void {
    if (!chat.getState().thread) storage.set(threadPrefix + askedAt.toISOString(), id);
    chat.setState({ thread: id });
    conversations.set(id, conversation);
    open();
  }

  function ask(question: string): void {
    if (!question) return;
    if (!draftText()) changeDraft(questionDraft, { text: question });
    const reply = idOf('msg');
    add(
      [
        { id: idOf('user'), message: question, author: 'user' },
        { id: reply, message: waiting, author: 'Velora' },
      ],
      1,
    );
    const stillHere = sameAccount();
    latestAnswer = Promise.race([opened, latestAnswer, wait(patience)]).then(() =>
      stillHere() ? answer(question, reply, stillHere) : undefined,
    );
  }

  async function answer(question: string, reply: string, stillHere: () => boolean): Promise<void> {
    const askedAt = new Date();
    const read = createAnswerReader((id) => stillHere() && keepThread(id, askedAt));
    let stream = '';
    const draw = throttle(() => show(reply, read(stream)), pause);
    const end = () => {
      draw.cancel();
      show(reply, read(stream, true));
    };
    try {
      await askAssistant(createRequestBody(question, chat.getState().thread, subject), (text) => {
        stream = text;
        draw();
      });
      end();
      add([], -1);
      if (draftText() === question) dropDraft(questionDraft);
    } catch (error) {
      console.warn('The assistant has not answered:', error);
      end();
      add([{ id: idOf('error'), message: t(words.failure), author: 'Velora' }], -1);
    }
  }
  return conversation;
}

/** Shows a conversation as it was left, unless the app was restarted since: then only the assistant has its messages. */
export function resumeConversation(thread: string, subject?: ChatSubject): Conversation {
  const known = conversations.get(thread) ?? createConversation(subject, thread);
  conversations.set(thread, known);
  return known;
}
