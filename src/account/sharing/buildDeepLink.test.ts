import { settings } from '@/platform/settings/settings';
import { storage } from '@/platform/storage/storage';

import { setLanguage } from '@/language/i18n';
import { buildDeepLink, type ShareRequest } from './buildDeepLink';

const sent: string[] = [];
beforeEach(() => {
  sent.length = 0;
  // There is no server here for the logs of created links.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, options) => {
    sent.push(String(options?.body));
    return new Response('{}');
  });
});

const pathOf = async (request: Omit<ShareRequest, 'user_id'>) =>
  (await buildDeepLink({ user_id: 3, ...request })).link.replace(`${settings.website}/`, '');

test.each<[Omit<ShareRequest, 'user_id'>, string]>([
  [{ type: 'shareProduct', id: 42, name: 'Hydra Gel' }, 'explore-stack/product-details/item-42'],
  [{ type: 'sharePost', id: 7, name: 'Oil' }, 'content-stack/content-story/postid-7'],
  [{ type: 'shareQuiz', name: 'Skin Type Basics' }, 'content-stack/content-quiz/skin-type-basics'],
  [{ type: 'shareBrand', brand: 'Crème & Co' }, 'home-stack/brand-profile/item-creme-co'],
  [{ type: 'openContent', id: 1, slug: 'As_Given' }, 'product-lists-stack/list/As_Given'],
])('%j leads to %s', async (request, path) => {
  expect(await pathOf(request)).toBe(path);
});

test('links to the same compared list differ', async () => {
  const request = { type: 'shareComparedList', id: 5, name: 'Gels' } as const;
  expect(await pathOf(request)).not.toBe(await pathOf(request));
});

test('the preview speaks of the thing in the language of the moment, whatever its name holds', async () => {
  const request = { type: 'shareProduct', id: 1, name: "Gel $& $'", brand: 'Aqua', user_id: 3 } as const;
  expect((await buildDeepLink(request)).social).toMatchObject({
    title: "I just analyzed Gel $& $' with Velora ✨",
    descriptionText: "Is Gel $& $' from Aqua a good match for you? Find out now!",
  });
  setLanguage('de');
  expect(storage.getString('app.language')).toBe('de');
  expect(await pathOf({ type: 'shareQuiz', name: 'Öl für Füße' })).toBe(
    'content-stack/content-quiz/oel-fuer-fuesse',
  );
});

test('created links of posts are recorded, those of products are not', async () => {
  await pathOf({ type: 'shareProduct', id: 1 });
  expect(sent).toEqual([]);
  await pathOf({ type: 'sharePost', id: 7 });
  expect(JSON.parse(sent[0] ?? '').data).toMatchObject({
    action: 'create',
    post_id: 7,
    quiz_id: null,
    user: 3,
  });
});
