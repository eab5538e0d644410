import { settings } from '@/platform/settings/settings';
import type { ContentPost } from '@/server-access/endpoints/content';

import { findFirstImageUrl } from './postPictures';
import { groupCategories, idFrom, inEditorsOrder, ownBlogPage, slidesOf } from './posts';
import { processPostReactions, reactionShares } from './reactions';

test('a text is cut into slides, without crumbs and without notes for editors', () => {
  const marker = '==slide_start==\n';
  expect(slidesOf(`a${marker}abc${marker}abcde`)).toEqual(['abcde']);
  expect(slidesOf('one==slide_start==\r\ntwo')).toHaveLength(1);
  expect(slidesOf('Keep ::not this:: that\n::open\nclosed::')).toEqual(['Keep  that\n::open\nclosed::']);
  expect(slidesOf(null)).toEqual([]);
});

test.each([
  ['', null],
  ['No picture at all', null],
  [
    '![](https://a.example/one.PNG) and https://a.example/two.jpg',
    ['https://a.example/one.PNG', 'PNG', false],
  ],
  ['![](https://a.example/one.jpg?w=3)', ['https://a.example/one.jpg?w=3', 'jpg', true]],
  ['https://a.example/one.jpg?w=(3)', ['https://a.example/one.jpg?w=(3)', 'jpg', true]],
  ['https://a.example/x.gif/y.webp/z', ['https://a.example/x.gif/y.webp', 'webp', false]],
  [
    `![](${settings.stockPhotos.pictures}/photos/7/x)`,
    [`${settings.stockPhotos.pictures}/photos/7/x`, 'pexels', false],
  ],
])('the first picture in %j is %j', (text, found) => {
  const [url, type, isQueryString] = found ?? [];
  expect(findFirstImageUrl(text)).toEqual(found && { url, type, isQueryString });
});

test('posts that editors have put in order come first, then the newest', () => {
  const posts = [
    { id: 1, contentOrder: 2 },
    { id: 2, contentOrder: null, updatedAt: '2026-01-10' },
    { id: 3, contentOrder: 1 },
    { id: 4, updatedAt: '2026-03-10' },
    { id: 5, interactive: true },
  ] as ContentPost[];
  expect(inEditorsOrder(posts).map(({ id }) => id)).toEqual([3, 1, 4, 2]);
});

test('categories of one subgroup share a chip, those without one theirs', () => {
  const section = 'skincareContent';
  const categories = [
    { id: 1, title: 'Acne', section, extra: { subgroup: 'skin' } },
    { id: 2, title: 'Sun', section, extra: null },
    { id: 3, title: 'Jobs', section: 'team', extra: { subgroup: 'skin' } },
    { id: 4, title: 'Tone', section, extra: { subgroup: 'skin' } },
    { id: 5, title: 'Basics', section },
  ];
  expect(groupCategories(categories)).toEqual([
    { key: 'skin', categories: ['Acne', 'Tone'] },
    { key: section, categories: ['Sun', 'Basics'] },
  ]);
});

test('ids and addresses of links are taken only in their own form', () => {
  expect([12, '12', 'postid-12', 'quizId-12'].map(idFrom)).toEqual([12, 12, 12, 12]);
  expect(['../users/me', '1;2', '0', '', undefined, null, {}].map(idFrom).filter(Boolean)).toEqual([]);
  const own = `${settings.website}/es/some-post`;
  expect(ownBlogPage(own)).toBe(own);
  const welcome = ownBlogPage(undefined);
  for (const foreign of ['https://example.org/', 'javascript:alert(1)', `ftp://${settings.website.slice(7)}`])
    expect(ownBlogPage(foreign)).toBe(welcome);
});

test("the user's own reaction is counted once, wherever the server has it", () => {
  const own = { id: 4, postId: 1, reactionText: 'love' };
  const ofOthers = ['love', 'love', 'idea', ''].map((reactionText, id) => ({ id, postId: 1, reactionText }));
  const counted = { reaction_counts: { love: 3, idea: 1, emo: 0 }, contentReactions: [own] };
  const others = processPostReactions(counted, [own]);
  expect([...others]).toEqual([
    ['love', 2],
    ['idea', 1],
  ]);
  expect(processPostReactions({ contentReactions: [...ofOthers, own] }, [own])).toEqual(others);
  const shares = reactionShares(others, 'idea').map(({ type, share }) => [type, share]);
  // In a tie, the order of the buttons decides.
  expect(shares).toEqual([
    ['idea', 50],
    ['love', 50],
    ['poop', 0],
    ['hard', 0],
    ['emo', 0],
  ]);
});
