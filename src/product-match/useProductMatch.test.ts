import { act } from 'react-test-renderer';

import { openTestApp } from '../../scripts/jest/openTestApp';

const app = openTestApp(() => import('./useProductMatch'), {
  'ingredient-data-evaluations': [
    { id: 1, ingredient: 'Retinol', expectation_time: { Stimulates_collagen: 12 } },
  ],
});

test('a product that came before the profile and the list of ingredients is judged by both', async () => {
  await app.signIn();
  await app.server.refuse({ path: '/api/ingredient-data-evaluations', hold: true });
  const serum = {
    id: 1,
    sub_group: 'serum',
    ingredients_normalized: ['Retinol'],
    dry: 0.9,
    concern_wrinkles: 0.9,
  };
  const shown = await app.show(() => app.useProductMatch().processProductSimple(serum));
  const goals = () => shown().routineGoals.must_have_goals_satisfaction;
  expect(goals()).toEqual([]);
  await act(async () => {
    app.userDetails.getState().changeState({ skinType: 'dry', skinConcerns: ['concern_wrinkles'] });
  });
  await app.server.letGo();
  await app.until(() => goals() !== 0 && (goals() as string[]).includes('Stimulates_collagen'));
});
