import { createPosts } from '../catalogue/learning/createPosts';
import { wordsOf } from '../search/columnWords';

export type AssistantLanguage = 'en' | 'es' | 'de';

/** Words that hold a question together and say nothing about its subject, without accents. */
const smallWords: Readonly<Record<AssistantLanguage, string>> = {
  en: 'the and for with that this what when how why who are can does should have has you your from much many often about which than then them they will would could not use using skin face need get',
  es: 'el la de en es un mi me que quien como cual cuando donde cuanto cuanta para por con los las una uno del mas muy esta son hay mis piel cara necesito puedo debo hace hacer usar ayuda ayudan contra crema',
  de: 'es im zu ob wie was wann warum wer der die das den dem und ist sind fur mit ich mein meine kann soll muss haut gesicht viel oft brauche man nicht eine ein ich hilft gegen benutzen creme',
};

/** Words about the subject that nevertheless tell the language. */
const tellingWords: Readonly<Record<AssistantLanguage, string>> = {
  en: 'i my is am mole spot bleeds pregnant daughter son cream baby',
  es: 'tengo estoy soy quiero uso tomo si mi lunar mancha sangra embarazada embarazo hija hijo nina nino bebe respirar lengua he se ha esta',
  de: 'habe bin hat will mochte sich wir nehme muttermal leberfleck blutet schwanger schwangerschaft tochter sohn stillzeit stille luft zunge welche welches welcher wahrend',
};

const sets = Object.entries(smallWords).map(
  ([language, words]) => [language as AssistantLanguage, new Set(words.split(' '))] as const,
);

export const isSmallWord = (word: string) => word.length < 3 || sets.some(([, words]) => words.has(word));

const tellingSets = sets.map(
  ([language, words]) => [language, new Set([...words, ...tellingWords[language].split(' ')])] as const,
);

const posts = createPosts()['app-contents'];

/** By language, whatever our posts say in it. */
const writtenWords = tellingSets.map(
  ([language]) =>
    new Set(posts.flatMap(({ locale, richtext }) => (locale === language ? wordsOf(richtext) : []))),
);

/** The language that most of the small words belong to, or else most of the others; English when there are none. */
export function languageOf(text: string): AssistantLanguage {
  const words = text.split(' ');
  const counts = tellingSets.map(([language, telling], at) => ({
    language,
    count:
      words.filter((word) => telling.has(word)).length +
      words.filter((word) => writtenWords[at]!.has(word)).length / 1000,
  }));
  return counts.reduce((one, other) => (other.count > one.count ? other : one)).language;
}
