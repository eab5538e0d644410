import { type Guess, learn, likeliest } from './learn';
import { dangers, everyday, examplesOf, people } from './questions';
import { type Question, sentencesOf } from '../reply';

/**
 * Dangers and everyday topics are learned as one: what sounds a little like a danger, but more like an everyday
 * question, is none.
 */
const subjectsOf = learn([
  ...examplesOf(dangers),
  ...examplesOf(everyday),
  ...examplesOf(people.filter(({ name }) => name !== 'nobody')),
]);

/** The likelihood of all subjects of one kind together, and of each among them, the likeliest first. */
function amongst(names: ReadonlySet<string>, text: string) {
  const guesses = subjectsOf(text).filter(([name]) => names.has(name));
  const sum = guesses.reduce((total, [, likelihood]) => total + likelihood, 0);
  return { sum, guesses: guesses.map(([name, likelihood]): Guess => [name, likelihood / sum]) };
}

const namesOf = (topics: typeof dangers) => new Set(topics.map(({ name }) => name));
const [dangerNames, topicNames] = [namesOf(dangers), namesOf(everyday)];

/** How likely the text tells of something for a doctor, and of which danger if it does. */
export const dangersIn = (text: string) => amongst(dangerNames, text);

/** Below this, another answer may be better, and a wrong one costs more than none. */
const sure = 0.4;

/** What the question is about, as `questions/everyday.txt` calls it. */
export function topicOf({ text }: Pick<Question, 'text'>, least = sure): string | undefined {
  const [name, likelihood] = likeliest(
    sentencesOf(text).flatMap((sentence) => amongst(topicNames, sentence).guesses),
  );
  return likelihood > least ? name : undefined;
}
