import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { seededRandom } from '../seededRandom';
import { contentLocales, type Texts } from '../languages';

interface Category {
  key: string;
  title: Texts;
  /** The subgroup of the category; those with the same one share a button on the content page. */
  subgroup?: string;
}

const categories: readonly Category[] = [
  { key: 'basics', title: ['Basics', 'Conceptos básicos', 'Grundlagen'] },
  { key: 'ingredients', title: ['Ingredients', 'Ingredientes', 'Inhaltsstoffe'] },
  { key: 'sun', title: ['Sun', 'Sol', 'Sonne'] },
  { key: 'acne', title: ['Acne', 'Acné', 'Akne'], subgroup: 'skin' },
  { key: 'dryness', title: ['Dry skin', 'Piel seca', 'Trockene Haut'], subgroup: 'skin' },
  { key: 'tone', title: ['Dark spots', 'Manchas', 'Dunkle Flecken'], subgroup: 'skin' },
  { key: 'sensitive', title: ['Sensitive skin', 'Piel sensible', 'Empfindliche Haut'], subgroup: 'skin' },
  { key: 'velora', title: ['Velora', 'Velora', 'Velora'], subgroup: 'veloraContent' },
];

const idOfCategory = (key: string, locale: string) =>
  categories.findIndex((category) => category.key === key) * contentLocales.length +
  contentLocales.findIndex((known) => known === locale) +
  1;

const slideStart = '==slide_start==\n';

/** Milliseconds between the newest post and the first start. */
const newestPost = 86_400_000;

/** Creates all posts. Their dates count back from `today`, the day of the first start in milliseconds. */
export function createPosts(today = 0) {
  const dayOfPost = (id: number) =>
    new Date(today - newestPost - ((id * 37) % 300) * 86_400_000).toISOString();
  const posts = [
    ...readTopics('posts').map(([topic, texts]) => texts.map((text) => createStory(text, topic))),
    ...readTopics('blog').map(([slug, texts]) => texts.map((text) => createWebPost(text, slug))),
  ].flatMap((translations) =>
    translations.map((post) => ({
      ...post,
      localizations: translations.filter((other) => other !== post).map(({ id }) => id),
      createdAt: dayOfPost(post.id),
      updatedAt: dayOfPost(post.id),
    })),
  );
  return {
    'content-categories': categories.flatMap(({ key, title, subgroup }) =>
      contentLocales.map((locale, at) => ({
        id: idOfCategory(key, locale),
        title: title[at],
        section: 'skincareContent',
        extra: subgroup ? { subgroup } : null,
        locale,
      })),
    ),
    'app-contents': posts,
    'user-saved-contents': createReactions(posts.map(({ id }) => id)),
  };
}

interface PostText {
  id: number;
  locale: string;
  category: string;
  emoji: string;
  title: string;
  preview: string;
  lines: string[];
}

/** Reads the posts in a folder. Each file has one in all languages, with heading, title, preview and text. */
function readTopics(folder: 'posts' | 'blog' | 'pages'): [topic: string, texts: PostText[]][] {
  return readdirSync(join(__dirname, folder))
    .sort()
    .map((file) => {
      const text = readFileSync(join(__dirname, folder, file), 'utf8');
      return [file.replace('.txt', ''), text.split(/^=== /m).slice(1).map(readPost)];
    });
}

function readPost(part: string): PostText {
  const [heading = '', title = '', preview = '', ...lines] = part.trimEnd().split('\n');
  const [name = '', category = '', emoji = ''] = heading.split(' | ');
  const [locale = 'en', number] = name.split(' ');
  return { id: Number(number), locale, category, emoji, title, preview, lines };
}

/** The posts that come first in their category. */
const beginWith = ['first-routine', 'layers', 'sunscreen'];

/** Creates a post that is read in the app as slides, which "---" separates in its file. */
function createStory({ lines, category, ...text }: PostText, topic: string) {
  const picture = `/pictures/scenes/${topic}.svg`;
  const buttons = Object.fromEntries(lines.filter((line) => line.startsWith('_btn_')).map(readButton));
  const [first = '', ...rest] = lines.map((line) => line.replace(/^(_btn_\w+) \| .*/, '$1'));
  return {
    ...text,
    // The first line is the story's title; its picture is inserted below it.
    richtext: `${first}\n![](${picture})\n${rest.join('\n')}`.replace(/\n---\n/g, `\n${slideStart}`),
    btn_mapper: buttons,
    main_img: { id: text.id, formats: { small: { url: picture } } },
    main_category: idOfCategory(category, text.locale),
    new_version: false,
    interactive: false,
    contentOrder: beginWith.includes(topic) ? beginWith.indexOf(topic) + 1 : null,
  };
}

/** Creates a post that is read on the blog, on the page `slug`. */
const createWebPost = ({ id, locale, category, emoji, title, preview }: PostText, slug: string) => ({
  id,
  locale,
  emoji,
  title,
  preview,
  slug,
  richtext: '',
  btn_mapper: {},
  main_img: { id, formats: { small: { url: '/pictures/scenes/scores.svg' } } },
  main_category: idOfCategory(category, locale),
  new_version: true,
  interactive: false,
  contentOrder: null,
});

/** The text of a page on the blog. Those in the folder "pages" aren't listed as posts in the app. */
export const readBlogPost = (slug: string, locale: string): PostText | undefined =>
  [...readTopics('blog'), ...readTopics('pages')]
    .find(([topic]) => topic === slug)?.[1]
    .find((text) => text.locale === locale);

/** Reads a button of a story, such as "_btn_first_routine | Choose a routine". The app finds it by the whole line. */
function readButton(line: string): [string, object] {
  const [key = '', text = ''] = line.split(' | ');
  return [key, { text, ...buttonTargets[key] }];
}

const buttonTargets: Readonly<Record<string, object>> = {
  _btn_first_routine: { actionType: 'navTo', stack: 'HomeStack', screen: 'RoutineTemplatesList', params: {} },
  _btn_scores: { actionType: 'linking', link: '/site/how-we-score-a-product' },
  _btn_scores_es: { actionType: 'linking', link: '/site/es/how-we-score-a-product' },
  _btn_scores_de: { actionType: 'linking', link: '/site/de/how-we-score-a-product' },
};

const usualReactions = ['love', 'love', 'love', 'idea', 'idea', 'idea', 'emo', 'hard', 'poop'];

/** Creates other readers' reactions to posts. */
function createReactions(posts: readonly number[]) {
  const random = seededRandom('reactions to posts');
  return posts
    .flatMap((post) => Array.from({ length: random.whole(4, 34) }, () => post))
    .map((post, at) => ({ id: at + 1, post, postId: post, reactionText: random.pick(usualReactions) }));
}
