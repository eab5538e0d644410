import { randomUUID } from 'node:crypto';

import { withOwnErrors } from '../frame/ownErrors';
import { HttpError, type ServerRequest, type Service } from '../frame/service';
import type { SearchIndexes } from '../search/searchIndexes';
import { createAnswers } from './answerQuestion';
import { asWords, type Question } from './reply';
import { streamReply } from './streamReply';

/** The app's field takes 1250. */
const longestQuestion = 2000;

interface AssistantRequest {
  prompt?: unknown;
  thread_id?: unknown;
  user_details?: { skin_type?: unknown; skin_concerns?: unknown; preferences?: unknown; product?: unknown };
}

/** The chat that answers questions about skincare, a piece at a time. */
export function createAssistant(search: SearchIndexes): Service['handle'] {
  const answer = createAnswers(search);

  async function chat(request: ServerRequest) {
    if (request.method !== 'POST') throw new HttpError(405, 'Questions are posted');
    const { prompt, thread_id, user_details } = (await request.json()) as AssistantRequest;
    if (typeof prompt !== 'string' || !prompt.trim()) throw new HttpError(400, 'prompt must hold a question');
    if (prompt.length > longestQuestion) {
      throw new HttpError(413, `The question has ${prompt.length} characters; ${longestQuestion} fit`);
    }
    const threadId = typeof thread_id === 'string' && thread_id ? thread_id : randomUUID();
    return {
      status: 200,
      headers: { 'content-type': 'text/event-stream; charset=utf-8', 'cache-control': 'no-store' },
      body: streamReply(threadId, answer(readQuestion(prompt, user_details))),
    };
  }
  return withOwnErrors(chat, ({ message }) => ({ error: message }));
}

function readQuestion(prompt: string, details: AssistantRequest['user_details']): Question {
  const { skin_type, skin_concerns, preferences, product } = details ?? {};
  return {
    text: asWords(prompt),
    skinType: ['oily', 'dry', 'normal', 'combination'].find((type) => type === skin_type) ?? '',
    concerns: (Array.isArray(skin_concerns) ? skin_concerns : []).filter((key) =>
      /^concern_\w+$/.test(String(key)),
    ),
    preferences: Array.isArray(preferences) ? preferences.map(String) : [],
    ...(typeof product === 'object' && product !== null && { product: product as Record<string, unknown> }),
  };
}
