import { createPosts } from '../catalogue/learning/createPosts';
import { wordsOf } from '../search/columnWords';
import type { Question, Reply } from './reply';

const emptyWords = new Set(
  'the and for with that this what when how why who are can does should have has you your from much many often about which than then them they will would could not use using skin face need get'.split(
    ' ',
  ),
);

const stems = (text: string) =>
  wordsOf(text)
    .filter((word) => word.length > 2 && !emptyWords.has(word))
    .map((word) => word.replace(/(ing|es|s)$/, ''));

const { 'app-contents': posts } = createPosts();

/** The English posts, by the words of their titles and of their pages. */
const topics = posts
  .filter(({ locale, richtext }) => locale === 'en' && richtext)
  .map(({ title, preview, richtext }) => ({
    title,
    titleWords: new Set(stems(`${title} ${preview}`)),
    words: new Set(stems(richtext)),
    pages: richtext
      // The picture stands in the post, not in a chat.
      .replace(/^!\[.*\n/m, '')
      .replace(/^_btn_.*\n?/gm, '')
      .split('==slide_start==\n'),
  }));

/** What a learning post says about the question: its beginning, and the page after it. */
export function answerFromPosts({ text }: Question): Reply | undefined {
  const asked = stems(text);
  const scores = topics.map(({ titleWords, words }) =>
    asked.reduce((sum, word) => sum + (titleWords.has(word) ? 2 : 0) + (words.has(word) ? 1 : 0), 0),
  );
  const best = Math.max(...scores);
  // One word in passing is no answer.
  if (best < 3) return undefined;
  const { title, pages } = topics[scores.indexOf(best)]!;
  return { response: `${pages.slice(0, 2).join('')}\n*From "${title}"*` };
}
