import { readBlogPost } from '../catalogue/learning/createPosts';
import { ingredientsIn } from './ingredientNames';
import { answerAboutPair } from './pairAnswers';
import { speaksOfPregnancy } from './understanding/person';
import { pagesOfPost } from './postPages';
import { everyday, type Topic } from './understanding/questions';
import type { AssistantLanguage } from './understanding/questionLanguage';
import type { Question, Reply } from './reply';
import { nearestTopic, topicOf } from './understanding/subjects';

/** A topic's name may point to its answer: "post retinol 0 1" to pages of a post, "faq 2" to a frequent question. */
export function answerOf({ name, answers }: Topic, language: AssistantLanguage): string | undefined {
  const [kind, ...rest] = name.split(' ');
  if (kind === 'post') return pagesOfPost(rest[0]!, language, rest.slice(1).map(Number));
  if (kind === 'faq') {
    const lines = readBlogPost('faq', language)?.lines ?? [];
    return lines.slice(Number(rest[0]) * 2, Number(rest[0]) * 2 + 2).join('\n');
  }
  return answers[language];
}

/** Questions that the ingredient guide or its table of combinations answers better. */
const isAboutIngredients = (question: Question) =>
  answerAboutPair(question) !== undefined ||
  (speaksOfPregnancy(question) && ingredientsIn(question.text).length > 0);

function answerTopic(name: string | undefined, { language }: Question): Reply | undefined {
  const topic = everyday.find((one) => one.name === name);
  const response = topic && answerOf(topic, language);
  return response ? { response } : undefined;
}

/** What people ask every day, however they put it. */
export const answerEveryday = (question: Question): Reply | undefined =>
  isAboutIngredients(question) ? undefined : answerTopic(topicOf(question), question);

export const answerNearest = (question: Question): Reply | undefined =>
  answerTopic(nearestTopic(question), question);
