import { openTestEndpoints } from '../../../scripts/jest/openTestEndpoints';

const app = openTestEndpoints(() => import('./content'), {
  'content-categories': [{ id: 1, title: 'Skin & Sun', locale: 'en' }],
  'app-contents': [{ id: 1, title: 'Oil & water', preview: 'Why', locale: 'en', main_category: 1 }],
});

test('posts and what readers think of them', async () => {
  const { api } = app;
  expect((await api.searchContentByKeyword('oil &', 'en')).data.data).toHaveLength(1);
  expect((await api.getContentByCategory('Skin & Sun', 'fr')).data.data).toHaveLength(1);
  expect((await api.getAllContentCategories('en')).data.data).toHaveLength(1);
  expect((await api.getContentByIds([1])).data.data).toHaveLength(1);
  expect((await api.getTopAppContent('es')).status).toBe(200);
  const reaction = (await api.addContentReaction({ post: 1, postId: 1, reactionText: 'love' })).data.data;
  await api.updateContentReaction(reaction.id, { reactionText: 'idea' });
  expect((await api.getUserContentReactions()).data.saved_contents).toMatchObject([
    { postId: 1, reactionText: 'idea' },
  ]);
  expect((await api.getSinglePost(1)).data.data).toMatchObject({
    contentReactions: [{ id: reaction.id, reactionText: 'idea' }],
    reaction_counts: { idea: 1 },
  });
  await api.removeContentReaction(reaction.id);
  await api.addContentLog({ post: 1, action: 'open' });
});
