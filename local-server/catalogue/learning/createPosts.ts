import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { seededRandom } from '../seededRandom';
import { contentLocales, type Texts } from '../languages';

interface Category {
  key: string;
  title: Texts;
  /** Categories of one subgroup share a chip on the content page. */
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

export function createPosts() {
  const posts = readdirSync(join(__dirname, 'posts'))
    .sort()
    .flatMap((file) =>
      readPosts(readFileSync(join(__dirname, 'posts', file), 'utf8'), file.replace('.txt', '')),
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
    'app-contents': [...posts, webPost],
    'user-saved-contents': createReactions(posts.map(({ id }) => id)),
  };
}

/** A file holds one post in all languages: a heading, title, preview, and slides divided by "---". */
function readPosts(text: string, topic: string) {
  const picture = `/pictures/scenes/${topic}.svg`;
  return text
    .split(/^=== /m)
    .slice(1)
    .map((part, at) => {
      const [heading = '', title = '', preview = '', ...lines] = part.trimEnd().split('\n');
      const [name = '', category = '', emoji = ''] = heading.split(' | ');
      const [locale = 'en', number] = name.split(' ');
      const id = Number(number);
      const buttons = Object.fromEntries(lines.filter((line) => line.startsWith('_btn_')).map(readButton));
      const [first = '', ...rest] = lines.map((line) => line.replace(/^(_btn_\w+) \| .*/, '$1'));
      return {
        id,
        title,
        preview,
        emoji,
        locale,
        // The first line is the story's title; its picture comes right below it.
        richtext: `${first}\n![](${picture})\n${rest.join('\n')}`.replace(/\n---\n/g, `\n${slideStart}`),
        btn_mapper: buttons,
        main_img: { id, formats: { small: { url: picture } } },
        main_category: idOfCategory(category, locale),
        new_version: false,
        interactive: false,
        contentOrder: at,
        createdAt: dayOfPost(id),
        updatedAt: dayOfPost(id),
      };
    });
}

const dayOfPost = (id: number) =>
  new Date(Date.UTC(2025, 10, 30) - ((id * 37) % 300) * 86_400_000).toISOString();

/** "_btn_first_routine | Choose a routine": the app finds a button by its whole line. */
function readButton(line: string): [string, object] {
  const [key = '', text = ''] = line.split(' | ');
  return [key, { text, ...buttonTargets[key] }];
}

const buttonTargets: Readonly<Record<string, object>> = {
  _btn_first_routine: { actionType: 'navTo', stack: 'HomeStack', screen: 'RoutineTemplatesList', params: {} },
};

/** Read on the blog instead of as slides. */
const webPost = {
  id: 900,
  title: 'How we score a product',
  preview: 'What the numbers mean and where they come from',
  emoji: '🧮',
  locale: 'en',
  slug: 'how-we-score-a-product',
  new_version: true,
  richtext: '',
  btn_mapper: {},
  main_img: { id: 900, formats: { small: { url: '/pictures/scenes/scores.svg' } } },
  main_category: idOfCategory('velora', 'en'),
  createdAt: dayOfPost(900),
  updatedAt: dayOfPost(900),
};

const usualReactions = ['love', 'love', 'love', 'idea', 'idea', 'idea', 'emo', 'hard', 'poop'];

/** What other readers felt. */
function createReactions(posts: readonly number[]) {
  const random = seededRandom('reactions to posts');
  return posts
    .flatMap((post) => Array.from({ length: random.whole(4, 34) }, () => post))
    .map((post, at) => ({ id: at + 1, post, postId: post, reactionText: random.pick(usualReactions) }));
}
