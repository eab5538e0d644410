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

/** How much the usual language is preferred: two ordinary words of another one outweigh it. */
const advantage = 5;

/** In "under 20 euros" one word looks German and the other Spanish. */
const misleading = /\b(?:under|euros?)\b/gi;

/** The likeliest language; the usual one unless the text clearly speaks another. */
export function languageOf(text: string, usual: AssistantLanguage): AssistantLanguage {
  const runs = runsIn(text.replace(misleading, ''));
  const guesses = habits.map(({ language, counts, total }) => ({
    language,
    likelihood: runs.reduce(
      (sum, run) => sum + Math.log(((counts.get(run) ?? 0) + 0.5) / total),
      language === usual ? advantage : 0,
    ),
  }));
  return guesses.reduce((one, other) => (other.likelihood > one.likelihood ? other : one)).language;
}
