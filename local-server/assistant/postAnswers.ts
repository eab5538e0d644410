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
  .map(({ title, preview, richtext, locale, main_img }) => ({
    title,
    locale,
    // The same in all languages.
    picture: main_img.formats.small.url,
    // Each place where a word stands counts.
    words: [title, title, preview, richtext].map((part) => new Set(stems(part))),
    pages: richtext
      // Pictures, films and buttons stand in the post, not in a chat.
      .replace(/^(?:!\[|_).*\n?/gm, '')
      .split('==slide_start==\n'),
  }));

const textOf = ({ title, pages }: (typeof topics)[number], wanted: readonly number[]) =>
  `${wanted.map((page) => pages[page]).join('')}\n*"${title}"*`;

export function pagesOfPost(name: string, language: string, pages: readonly number[]): string | undefined {
  const post = topics.find(({ locale, picture }) => locale === language && picture.endsWith(`/${name}.svg`));
  return post && textOf(post, pages);
}

/** What a learning post says about the question: its beginning, and the page after it. */
export function answerFromPosts({ text }: Question): Reply | undefined {
  const asked = [...new Set(stems(asPostsSay(text)))];
  const language = languageOf(text);
  const own = topics.filter(({ locale }) => locale === language);
  const scores = own.map(({ words }) => {
    const places = asked.map((word) => words.filter((place) => place.has(word)).length);
    // One word says nothing, however often the post has it: a "spot" may be purple.
    return places.filter(Boolean).length < 2 ? 0 : places.reduce((one, other) => one + other);
  });
  const best = Math.max(...scores);
  return best < 3 ? undefined : { response: textOf(own[scores.indexOf(best)]!, [0, 1]) };
}
