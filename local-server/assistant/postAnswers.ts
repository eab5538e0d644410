import { createPosts } from '../catalogue/learning/createPosts';
import { wordsOf } from '../search/columnWords';
import { isSmallWord, languageOf } from './questionLanguage';
import type { Question, Reply } from './reply';

const stems = (text: string) =>
  wordsOf(text)
    .filter((word) => !isSmallWord(word))
    .map((word) => word.replace(/(ing|es|s|e)$/, ''));

/** The posts call acne what people see in the mirror, and acids what takes off dead cells. */
const asPostsSay = (text: string) =>
  text
    .replaceAll(' acne ', ' pimples granos ')
    .replaceAll(' akne ', ' pickel ')
    .replaceAll(' acido hialuronico ', ' hialuronico ');

const { 'app-contents': posts } = createPosts();

/** All posts, by the words of their titles and of their pages. */
const topics = posts
  .filter(({ richtext }) => richtext)
  .map(({ title, preview, richtext, locale }) => ({
    title,
    locale,
    // Each place where a word stands counts.
    words: [title, title, preview, richtext].map((part) => new Set(stems(part))),
    pages: richtext
      // The picture stands in the post, not in a chat.
      .replace(/^!\[.*\n/m, '')
      .replace(/^_btn_.*\n?/gm, '')
      .split('==slide_start==\n'),
  }));

/** What a learning post says about the question: its beginning, and the page after it. */
export function answerFromPosts({ text }: Question): Reply | undefined {
  const asked = stems(asPostsSay(text));
  const language = languageOf(text);
  const own = topics.filter(({ locale }) => locale === language);
  const scores = own.map(
    ({ words }) => asked.flatMap((word) => words.filter((place) => place.has(word))).length,
  );
  const best = Math.max(...scores);
  // One word in passing is no answer.
  if (best < 3) return undefined;
  const { title, pages } = own[scores.indexOf(best)]!;
  return { response: `${pages.slice(0, 2).join('')}\n*"${title}"*` };
}
