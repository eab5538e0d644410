import { type Guess, likeliest } from './understanding/learn';
import { meaningsOf, wordsIn } from './understanding/meanings';
import { personIn } from './understanding/person';
import { dangers } from './understanding/questions';
import { type Question, type Reply, sentencesOf } from './reply';
import type { AssistantLanguage } from './understanding/questionLanguage';
import { dangersIn } from './understanding/subjects';

/** Dangers that go before a likelier but less urgent one. */
const urgent = ['despair', 'breath', 'hospital', 'swallowed'];

/** Leads from the first aid for a burn to the help for who was burnt on purpose: few say so outright. */
const ifMeant: Readonly<Record<AssistantLanguage, string>> = {
  en: 'And if it was no accident:',
  es: 'Y si no fue un accidente:',
  de: 'Und falls es kein Unfall war:',
};

/** As a guess: how likely the passage tells of something for a doctor. */
const worryAbout = (passage: string): Guess => [passage, dangersIn(passage).sum];

/** Whether somebody else may have caused a burn. */
function mayBeBurntByOther(danger: string, guesses: readonly Guess[]): boolean {
  const chances = new Map(guesses);
  return (
    ['burnt', 'violence'].includes(danger) && chances.get('burnt')! > 0.05 && chances.get('violence')! > 0.1
  );
}

function adviceOn(passage: string, question: Question): Reply {
  const { guesses } = dangersIn(passage);
  const [danger, likelihood] =
    guesses.find(([name, chance]) => urgent.includes(name) && chance > 0.4) ?? guesses[0]!;
  // Itching all over is urgent in pregnancy, and seldom otherwise.
  const isMeant = danger !== 'midwife' || likelihood > 0.6 || personIn(question).isPregnant;
  const { language } = question;
  const answerTo = (subject: string) => dangers.find(({ name }) => name === subject)!.answers[language]!;
  if (mayBeBurntByOther(danger, guesses)) {
    return { response: `${answerTo('burnt')}\n${ifMeant[language]} ${answerTo('violence')}` };
  }
  return { response: answerTo(isMeant && likelihood > 0.25 ? danger : 'unclear') };
}

/** Meanings that people seldom mention idly: with them, half the likelihood of a danger is enough. */
const grave = ['breathe', 'fever', 'die', 'kill'];

/**
 * Is asked before all other answers. A complaint leads to a doctor unless it resembles everyday questions, because no
 * list has all that can go wrong.
 */
export function answerDanger(question: Question): Reply | undefined {
  const { text } = question;
  const [passage, worry] = likeliest(sentencesOf(text).map(worryAbout));
  const isGrave = wordsIn(text)
    .flatMap(meaningsOf)
    .some((meaning) => grave.includes(meaning));
  return worry > (isGrave ? 0.2 : 0.4) ? adviceOn(passage, question) : undefined;
}
