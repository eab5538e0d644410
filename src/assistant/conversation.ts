import { createStore } from 'zustand';

import { careOf } from '@/account/careOf';
import { userDetails } from '@/account/userDetails';
import { t } from '@/language/t';
import { readLine } from '@/markup/markupLines';
import { wait } from '@/platform/clock/durations';
import { throttle } from '@/platform/clock/throttle';
import { changeDraft, dropDraft, readDraft } from '@/platform/storage/drafts';
import { storage } from '@/platform/storage/storage';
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
  /** Drawn as it is: the name of a product may look like markup. */
  isPlain?: boolean;
}

interface AssistantChatState {
  messages: readonly AssistantChatMessage[];
  /** How many answers are awaited or still coming in. */
  awaited: number;
  /** What the assistant calls this conversation, once it has answered. */
  thread?: string;
}

/** What the chat is about, if not about everything. */
export interface ChatSubject {
  product?: { name?: string | null };
}

export type Conversation = ReturnType<typeof createConversation>;

/** Those of this run, by the name that the assistant gave them. */
const conversations = new Map<string, Conversation>();
onLogout(() => conversations.clear());

/** Where the field keeps its text; a question stands there again when the page is loaded anew before its answer. */
export const questionDraft = 'assistant';
const draftText = () => readDraft<{ text: string }>(questionDraft).text;

const waiting = '...';
/** Milliseconds; more often nobody reads on. */
const pause = 50;
/** Milliseconds that a question waits for the name of its conversation; the one before may never be answered. */
const patience = 10_000;

let latest = 0;
/** Two answers may break off at the same moment. */
const idOf = (kind: 'user' | 'msg' | 'error') => `${kind}-${(latest = Math.max(latest + 1, Date.now()))}`;

/**
 * The assistant leaves gaps for what it shouldn't have to spell. They are filled in words alone: the address of a
 * picture or a video would tell its server what the profile holds.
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
      // Nobody pregnant or young may be advised to use retinol. Other choices are nobody else's business.
      preferences: careExtras({ isPregnant }),
      ...(isTeenager && { age_group: isBelow15 ? 'child' : 'teenager' }),
      experience: 'optimizer',
      ...(subject?.product && { product: subject.product }),
    },
  };
}

/** Questions and answers; they come in also while no screen shows them. */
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

  // Until the assistant has named the conversation, a second question would begin another one.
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

/** One of this run stands as it was left; of an earlier one the assistant alone remembers what was said. */
export function resumeConversation(thread: string, subject?: ChatSubject): Conversation {
  const known = conversations.get(thread) ?? createConversation(subject, thread);
  conversations.set(thread, known);
  return known;
}
