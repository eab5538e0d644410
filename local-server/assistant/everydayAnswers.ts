import { readBlogPost } from '../catalogue/learning/createPosts';
import { ingredientsIn } from './ingredientAnswers';
import { learn, likeliest } from './learn';
import { answerAboutPair } from './pairAnswers';
import { speaksOfPregnancy } from './person';
import { pagesOfPost } from './postAnswers';
import { everyday, examplesOf, type Topic } from './questions';
import { type AssistantLanguage, languageOf } from './questionLanguage';
import { type Question, type Reply, sentencesOf } from './reply';

const topicsOf = learn(examplesOf(everyday));

/** Below this, another answer may be better, and a wrong one costs more than none. */
const sure = 0.4;

/** "post retinol 0 1" stands for two pages of a post, "faq 2" for one of the frequent questions. */
export function answerOf({ name, answers }: Topic, language: AssistantLanguage): string | undefined {
  const [kind, ...rest] = name.split(' ');
  if (kind === 'post') return pagesOfPost(rest[0]!, language, rest.slice(1).map(Number));
  if (kind === 'faq') {
    const lines = readBlogPost('faq', language)?.lines ?? [];
    return lines.slice(Number(rest[0]) * 2, Number(rest[0]) * 2 + 2).join('\n');
  }
  return answers[language];
}

/** What the question is about, as `questions/everyday.txt` calls it. */
export function topicOf({ text }: Question): string | undefined {
  const [name, likelihood] = likeliest(sentencesOf(text).flatMap(topicsOf));
  return likelihood > sure ? name : undefined;
}

/** What the table of combinations and the ingredient guide know better. */
const isAboutIngredients = (question: Question) =>
  answerAboutPair(question) !== undefined ||
  (speaksOfPregnancy(question) && ingredientsIn(question.text, languageOf(question.text)).length > 0);

/** What people ask every day, however they put it. */
export function answerEveryday(question: Question): Reply | undefined {
  const name = topicOf(question);
  const topic = everyday.find((one) => one.name === name);
  const response = topic && !isAboutIngredients(question) && answerOf(topic, languageOf(question.text));
  return response ? { response } : undefined;
}
