import { knowledge } from './knowledge';
import { type Guess, guessBy, likeliest } from './learn';
import { dangers, everyday } from './questions';
import { remembering } from './remembering';
import { type Question, sentencesOf } from '../reply';

const subjectsOf = remembering(guessBy(knowledge().subjects));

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

const likeliestTopic = remembering((text) =>
  likeliest(sentencesOf(text).map((sentence) => amongst(topicNames, sentence).guesses[0]!)),
);

/** The likelihood that a topic needs to be answered: a wrong answer costs more than none. */
const sure = 0.4;

/** What the question is about, as `questions/everyday.txt` calls it. */
export function topicOf({ text }: Pick<Question, 'text'>, least = sure): string | undefined {
  const [name, likelihood] = likeliestTopic(text);
  return likelihood > least ? name : undefined;
}

/** The last resort: the likeliest topic often helps, even if it is far from certain. */
export const nearestTopic = (question: Pick<Question, 'text'>) => topicOf(question, 0.1);
