import { randomUUID } from 'node:crypto';

import { exchangeRates } from '@/product-knowledge/shopping/exchangeRates';

import { contentLocales } from '../catalogue/languages';
import { withOwnErrors } from '../frame/ownErrors';
import { requestLanguage } from '../frame/requestLanguage';
import { HttpError, type ServerRequest, type Service } from '../frame/service';
import { takeTurns } from '../frame/takeTurns';
import type { SearchIndexes } from '../search/searchIndexes';
import { appTexts } from './appTexts';
import { createAnswers } from './answerQuestion';
import { inConversation, type Subject } from './followUps';
import { type AssistantLanguage, languageOf } from './understanding/questionLanguage';
import { asWords, type Question } from './reply';
import { streamReply } from './streamReply';

/** In characters. The app's text field takes 1250. */
const longestQuestion = 1500;

/** In bytes. Most of it is the product that the chat was opened for; the catalogue's longest has four thousand. */
const longestRequest = 60_000;

/** In characters, once signs are spelled out: a text of nothing but "%" would become eight times as long. */
const longestRead = 2000;

interface AssistantRequest {
  prompt?: unknown;
  thread_id?: unknown;
  user_details?: {
    skin_type?: unknown;
    skin_concerns?: unknown;
    preferences?: unknown;
    age_group?: unknown;
    currency?: unknown;
    product?: unknown;
  };
}

/** Only the latest conversations are remembered. A question in an older one begins it anew, in the app's language. */
const mostThreads = 1000;

/** The chat that answers questions about skincare, a piece at a time. */
export function createAssistant(search: SearchIndexes): Service['handle'] {
  const answer = createAnswers(search);
  /** What each conversation is about, by its ID. */
  const subjects = new Map<string, Subject>();
  const turn = takeTurns();

  function languageIn(thread: string, prompt: string, request: ServerRequest): AssistantLanguage {
    const appLanguage = contentLocales.find((locale) => locale === requestLanguage(request)) ?? 'en';
    return languageOf(prompt, subjects.get(thread)?.language ?? appLanguage);
  }

  function remember(thread: string, subject: Subject): void {
    subjects.delete(thread);
    subjects.set(thread, subject);
    if (subjects.size > mostThreads) subjects.delete(subjects.keys().next().value!);
  }

  async function chat(request: ServerRequest) {
    if (request.method !== 'POST') throw new HttpError(405, 'Questions are posted');
    await request.body(longestRequest);
    const { prompt, thread_id, user_details } = (await request.json()) as AssistantRequest;
    if (typeof prompt !== 'string' || !prompt.trim()) throw new HttpError(400, 'prompt must hold a question');
    // Counted after Unicode normalization, which makes eighteen characters of one such as "ﷺ".
    const { length } = prompt.normalize('NFKC');
    if (length > longestQuestion) {
      throw new HttpError(413, `The question has ${length} characters; ${longestQuestion} fit`);
    }
    // Everybody stands in one line, so that each round of the event loop answers a single question: a hundred at once
    // would keep all other requests waiting.
    await turn('');
    const threadId = typeof thread_id === 'string' && thread_id ? thread_id : randomUUID();
    const asked = readQuestion(prompt, languageIn(threadId, prompt, request), user_details);
    const { question, subject } = inConversation(asked, subjects.get(threadId));
    remember(threadId, subject);
    return {
      status: 200,
      headers: { 'content-type': 'text/event-stream; charset=utf-8', 'cache-control': 'no-store' },
      body: streamReply(threadId, answer(question)),
    };
  }
  return withOwnErrors(chat, ({ message }) => ({ error: message }));
}

function readQuestion(
  prompt: string,
  language: AssistantLanguage,
  details: AssistantRequest['user_details'],
): Question {
  const { skin_type, skin_concerns, preferences, age_group, currency, product } = details ?? {};
  return {
    text: asWords(prompt).slice(0, longestRead),
    language,
    currency: Object.keys(exchangeRates).find((code) => code === currency) ?? 'EUR',
    skinType: ['oily', 'dry', 'normal', 'combination'].find((type) => type === skin_type) ?? '',
    concerns: (Array.isArray(skin_concerns) ? skin_concerns : []).filter(
      (key) => String(key).startsWith('concern_') && String(key) in appTexts.en,
    ),
    care: {
      isPregnant: Array.isArray(preferences) && preferences.includes('tag_pregnant'),
      isTeenager: age_group === 'teenager' || age_group === 'child',
      isBelow15: age_group === 'child',
    },
    ...(typeof product === 'object' && product !== null && { product: product as Record<string, unknown> }),
  };
}
