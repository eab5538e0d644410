import { learn, likeliest } from './learn';
import { everyday, examplesOf } from './questions';
import { type Question, sentencesOf } from '../reply';

const topicsOf = learn(examplesOf(everyday));

/** Below this, another answer may be better, and a wrong one costs more than none. */
const sure = 0.4;

/** What the question is about, as `questions/everyday.txt` calls it. */
export function topicOf({ text }: Pick<Question, 'text'>, least = sure): string | undefined {
  const [name, likelihood] = likeliest(sentencesOf(text).flatMap(topicsOf));
  return likelihood > least ? name : undefined;
}
