import { contentLocales } from '../../catalogue/languages';
import { createPosts } from '../../catalogue/learning/createPosts';
import { wordsOf } from '../../search/columnWords';

export type AssistantLanguage = (typeof contentLocales)[number];

/** Trigrams, with the blanks around each word: they tell the language of slang and typos, too. */
const runsIn = (text: string) =>
  wordsOf(text).flatMap((word) => {
    const whole = `  ${word} `;
    return Array.from({ length: whole.length - 2 }, (_, at) => whole.slice(at, at + 3));
  });

const posts = createPosts()['app-contents'];

/** How often our posts have each trigram, by language. */
const habits = contentLocales.map((language) => {
  const runs = posts.flatMap(({ locale, richtext }) => (locale === language ? runsIn(richtext) : []));
  const counts = new Map<string, number>();
  for (const run of runs) counts.set(run, (counts.get(run) ?? 0) + 1);
  return { language, counts, total: runs.length };
});

/** Little words that only one of the languages has: names of ingredients and illnesses look Spanish in any. */
const littleWords: Readonly<Record<AssistantLanguage, ReadonlySet<string>>> = {
  en: new Set(
    wordsOf(`the and or of to for with without is are does do can should could will i my your his her it its this that what
      which how why when if from on cause help have has get safe`),
  ),
  es: new Set(
    wordsOf(`el la los las una un y de del para por con sin que cual como cuando si mi tu su yo puedo puede tengo tiene estoy
      esta este son hay en al se le lo mas pero muy`),
  ),
  de: new Set(
    wordsOf(`der das den dem ein eine einen einer und oder von zu für mit ohne ist sind kann darf soll ich mein meine meinem
      meiner mir mich wie welche wenn auf im bei nicht habe hab gegen nach`),
  ),
};

/** A little word, such as "the", tells as much about the language as all letters of an ordinary word. */
const weightOfLittleWord = 3;

/** How much the usual language is preferred: two ordinary words of another one outweigh it. */
const advantage = 5;

/**
 * In "under 20 euros" one word looks German and the other Spanish. "Im" is German, but also what many write for "I'm",
 * and "vegan" belongs to both languages.
 */
const misleading = /\b(?:under|euros?|im|vegan)\b/gi;

/** The likeliest language; the usual one unless the text clearly speaks another. */
export function languageOf(text: string, usual: AssistantLanguage): AssistantLanguage {
  const clearText = text.replace(misleading, '');
  const runs = runsIn(clearText);
  const words = wordsOf(clearText);
  const guesses = habits.map(({ language, counts, total }) => ({
    language,
    likelihood: runs.reduce(
      (sum, run) => sum + Math.log(((counts.get(run) ?? 0) + 0.5) / total),
      (language === usual ? advantage : 0) +
        weightOfLittleWord * words.filter((word) => littleWords[language].has(word)).length,
    ),
  }));
  return guesses.reduce((one, other) => (other.likelihood > one.likelihood ? other : one)).language;
}
