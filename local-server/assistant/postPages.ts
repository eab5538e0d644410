import { createPosts } from '../catalogue/learning/createPosts';
import type { AssistantLanguage } from './understanding/questionLanguage';

const { 'app-contents': records } = createPosts();

/** Our posts as far as they are words. Pictures, films and buttons stand in the post, not in a chat. */
const posts = records
  .filter(({ richtext }) => richtext)
  .map(({ title, richtext, locale, main_img }) => ({
    title,
    locale,
    // Identifies the post, since its picture is the same in all languages.
    picture: main_img.formats.small.url,
    pages: richtext.replace(/^(?:!\[|_).*\n?/gm, '').split('==slide_start==\n'),
  }));

/** Some pages of a post, with its title at the end. */
export function pagesOfPost(name: string, language: AssistantLanguage, pages: readonly number[]): string {
  const post = posts.find(({ locale, picture }) => locale === language && picture.endsWith(`/${name}.svg`));
  if (!post) throw new Error(`There is no post "${name}" in ${language}`);
  const title = language === 'de' ? `„${post.title}“` : `"${post.title}"`;
  return `${pages.map((page) => post.pages[page]).join('')}\n*${title}*`;
}
