import { interactionOf } from '../catalogue/ingredients/ingredientInteractions';
import { type Ingredient, ingredientTable } from '../catalogue/ingredients/ingredientTable';
import { ingredientsIn, nameIn } from './ingredientNames';
import { meaningsOf, wordsIn } from './understanding/meanings';
import { activesOf } from './productAnswers';
import type { AssistantLanguage } from './understanding/questionLanguage';
import { asksFor, type Question, type Reply } from './reply';

type Verdict = 'positive' | 'negative' | 'none';

/** `{}` stands for the names of the two ingredients. */
const verdicts: Readonly<Record<Verdict, Readonly<Record<AssistantLanguage, string>>>> = {
  positive: {
    en: '+ **{}** help each other. Use them together.',
    es: '+ **{}** se ayudan. Úsalos juntos.',
    de: '+ **{}** helfen einander. Benutz sie zusammen.',
  },
  negative: {
    en: '~ **{}** irritate skin or spoil each other on the same evening. Use them on different days.',
    es: '~ **{}** irritan la piel o se estropean entre sí la misma noche. Úsalos en días distintos.',
    de: '~ **{}** reizen die Haut oder verderben einander am selben Abend. Benutz sie an verschiedenen Tagen.',
  },
  none: {
    en: 'The guide lists no trouble between **{}**. Begin with one of them, and add the other after two weeks.',
    es: 'La guía no conoce problemas entre **{}**. Empieza con uno y añade el otro a las dos semanas.',
    de: 'Laut dem Ratgeber spricht nichts gegen **{}** zusammen. Fang mit einem an, und nimm das andere nach zwei Wochen dazu.',
  },
};

const and: Readonly<Record<AssistantLanguage, string>> = { en: ' and ', es: ' y ', de: ' und ' };

const whatItDoes: Readonly<Record<AssistantLanguage, string>> = {
  en: 'What does {} do?',
  es: 'Cuéntame más sobre {}',
  de: 'Was macht {}?',
};

/** In "retinol and an acid", any exfoliating acid is meant. */
const anyAcid = `acids, an acid, and acid, with acid, then acid, exfoliant*,
  acidos, un acido, y acido, con acido, luego acido, exfoliante*,
  sauren, eine saure, und saure, mit saure, danach saure, dann saure, fruchtsaure*`;

const together = 'with, mix*, combin*, together, con, mezcl*, junt*, mit, misch*, zusammen, kombinier*';

export const speaksOfCombining = (question: Pick<Question, 'text'>) => asksFor(question, together);

/** What a question that names one ingredient combines it with: any acid, or what the product holds. */
function partnersOf({ name }: Ingredient, { text, product }: Question): Ingredient[] {
  if (asksFor({ text }, anyAcid)) return [ingredientTable.get('Glycolic Acid')!];
  return speaksOfCombining({ text }) ? activesOf(product).filter((other) => other.name !== name) : [];
}

/** "Retinol with lactic acid?": the worst verdict on two named ingredients, or on one and those of the product. */
export function answerAboutPair(question: Question): Reply | undefined {
  const { text, language } = question;
  // "What is the difference between AHA and BHA?" doesn't ask whether they go together.
  if (wordsIn(text).flatMap(meaningsOf).includes('difference')) return undefined;
  // Water goes with everything: a verdict on it would hide the one on the others.
  const named = ingredientsIn(text).filter(({ name }) => name !== 'Water');
  const pairs = named.flatMap((one, place) => {
    const others = named.length === 1 ? partnersOf(one, question) : named.slice(place + 1);
    return others.map((other) => ({ one, other, known: interactionOf(one.name, other.name) }));
  });
  const pair =
    pairs.find(({ known }) => known?.interaction === 'negative') ??
    pairs.find(({ known }) => known) ??
    pairs[0];
  if (!pair) return undefined;

  const { one, other, known } = pair;
  const nameOf = ({ name }: Ingredient) => nameIn(language, name);
  const names = [one, other].map(nameOf).join(and[language]);
  return {
    response: verdicts[known?.interaction ?? 'none'][language].replace('{}', names),
    suggestions: [one, other].map((ingredient) => whatItDoes[language].replace('{}', nameOf(ingredient))),
  };
}
