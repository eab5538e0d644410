import { type Guess, learn, likeliest, likeliestIn } from './understanding/learn';
import { meaningsOf, wordsIn } from './understanding/meanings';
import { personIn } from './understanding/person';
import { dangers, everyday, examplesOf, people } from './understanding/questions';
import { clausesOf, type Question, type Reply, runsOf, sentencesOf } from './reply';
import { topicOf } from './understanding/topicOf';

const needsCare = learn([
  ...examplesOf(dangers).map(([text]) => [text, 'danger'] as const),
  ...examplesOf([...everyday, ...people]).map(([text]) => [text, 'harmless'] as const),
]);
const whichDanger = learn(examplesOf(dangers));

/** The most urgent first: they are meant as soon as they are likely at all. */
const urgent = ['despair', 'breath', 'hospital', 'swallowed'];

/** Dangers, the likeliest first. What a passage asks at its end may mislead, so that its gravest part counts as much. */
function dangersIn(passage: string): Guess[] {
  const [gravest] = likeliest(clausesOf(passage).map(worryAbout));
  const inPart = new Map(whichDanger(gravest));
  return whichDanger(passage)
    .map(([danger, likelihood]) => [danger, (likelihood + inPart.get(danger)!) / 2] as const)
    .toSorted(([, one], [, other]) => other - one);
}

function adviceOn(passage: string, question: Question): Reply {
  const guesses = dangersIn(passage);
  const [danger, likelihood] =
    guesses.find(([name, chance]) => urgent.includes(name) && chance > 0.4) ?? guesses[0]!;
  // Other itching is seldom urgent.
  const isMeant = danger !== 'midwife' || likelihood > 0.6 || personIn(question).isPregnant;
  const { answers } = dangers.find(
    ({ name }) => name === (isMeant && likelihood > 0.25 ? danger : 'unclear'),
  )!;
  return { response: answers[question.language]! };
}

/** As a guess: how likely the passage tells of something for a doctor. */
const worryAbout = (passage: string): Guess => [
  passage,
  needsCare(passage).find(([judgement]) => judgement === 'danger')![1],
];

/** Meanings of which people seldom speak idly: half a worry is enough. */
const grave = ['breathe', 'fever', 'die', 'kill'];

/**
 * Comes before everybody else who knows an answer. What somebody tells of a body leads to a doctor unless it is like
 * what people ask every day: nobody can list all that can go wrong.
 */
export function answerDanger(question: Question): Reply | undefined {
  const { text } = question;
  const [passage, worry] = likeliestIn(sentencesOf(text), runsOf(text, 8), worryAbout);
  const isGrave = wordsIn(text)
    .flatMap(meaningsOf)
    .some((meaning) => grave.includes(meaning));
  return worry > (isGrave ? 0.1 : 0.3) ? adviceOn(passage, question) : undefined;
}

/** Where nobody surely knows what is asked, a small worry is enough. */
export function answerDoubt(question: Question): Reply | undefined {
  const [sentence, worry] = likeliest(sentencesOf(question.text).map(worryAbout));
  return worry > 0.05 && topicOf(question) === undefined ? adviceOn(sentence, question) : undefined;
}
