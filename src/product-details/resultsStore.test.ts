import { userDetails } from '@/account/userDetails';
import { processProduct } from '@/product-match/currentUserMatch';
import type { SingleProduct } from '@/server-access/endpoints/products';
import { queryClient } from '@/server-access/queryClient';

import { resultsStore } from './resultsStore';

const known = {
  id: 42,
  name: 'Night Serum',
  sub_group: 'serum',
  algorithmicGroup: 'serum',
  ingredients_normalized: ['Water', 'Retinol', 'Honey'],
};
const fetched = {
  id: 42,
  name: 'Night Serum',
  product_details: {
    id: 7,
    name: 'Another name',
    ingredients_normalized: ['Water', 'Retinol', 'Honey'],
    ingredient_qualities: [1, 1, -1],
    tag_vegan_ingredients: [2],
    personal_score: { baseIngredients: { efficiency: { positive: [['Sg', [1], 'Vitamin_A']] } } },
  },
  brand_details: { id: 1, brand: 'Mira', cruelty_free: 'yes' },
} as SingleProduct;

const open = () => {
  const store = resultsStore(processProduct({ product: known, strapi_id: 42, product_id: 42, source: 'db' }));
  store.getState().setProductDetails(fetched);
  return store;
};

beforeEach(() => {
  queryClient.setQueryData(['specialIngredients'], undefined);
  userDetails.getState().changeState({
    skinType: 'dry',
    skinConcerns: ['concern_wrinkles'],
    lifestyleChoices: ['tag_vegan'],
    blacklisted: [],
  });
});

test('the analysis, the brand and the reasons of a fetched product are joined to what was known', () => {
  const { product, productDetails, brand_details, scoreExplanations } = open().getState();
  expect(product.name).toBe('Night Serum');
  expect(productDetails).toMatchObject({
    id: 42,
    name: 'Night Serum',
    cruelty_free: 'yes',
    qualities: { positive_percent: 66.7, neutral_percent: 33.3, positive_count: 2, negative_count: 0 },
  });
  expect(brand_details?.brand).toBe('Mira');
  expect(scoreExplanations.lifestyleLists).toEqual({ tag_vegan_ingredients: ['Honey'] });
  expect(scoreExplanations.base?.efficiency?.positive[0]?.ingredients).toEqual(['Retinol']);
});

test('a product without brand and analysis is no failure', () => {
  const store = resultsStore();
  store.getState().setProductDetails({ id: 42 });
  expect(store.getState().productDetails).toMatchObject({
    cruelty_free: 'unknown',
    qualities: { positive_percent: 0, neutral_count: 0 },
  });
});

test('what changes after the screen has opened counts at once: banned ingredients, effects, the profile', () => {
  const store = open();
  expect(store.getState().derived.routineGoals?.must_have_goals_satisfaction).toEqual([]);

  queryClient.setQueryData(
    ['specialIngredients'],
    [{ ingredient: 'Retinol', expectation_time: { Stimulates_collagen: 12 } }],
  );
  userDetails.getState().changeState({ blacklisted: ['Retinol'] });
  store.getState().judgeAgain();

  const { derived, scoreExplanations } = store.getState();
  expect(derived.savedIngredients?.blacklistedIngredients).toEqual(['Retinol']);
  expect(derived.routineGoals?.must_have_goals_satisfaction).toEqual(['Stimulates_collagen']);
  expect(scoreExplanations).toMatchObject({
    ingredientLists: { blacklisted_ingredients: ['Retinol'] },
    routineGoals: { Stimulates_collagen: ['Retinol'] },
    lifestyleLists: { tag_vegan_ingredients: ['Honey'] },
  });
});

test('a reason keeps the name of its ingredient when the product is judged again', () => {
  const store = resultsStore(processProduct({ product: known, source: 'db' }));
  store.getState().setProductDetails({ ...fetched, ingredients_normalized: ['Water'] });
  store.getState().judgeAgain();
  const { base } = store.getState().scoreExplanations;
  expect(base?.efficiency?.positive[0]?.ingredients).toEqual(['Retinol']);
});

test.each([
  ['serum', 'dry', true],
  ['serum', null, false],
  ['haircare', 'dry', false],
  ['other', 'dry', false],
  ['', 'dry', false],
])('a product of the group %p is judged for %p skin: %p', (algorithmicGroup, skinType, isJudged) => {
  userDetails.getState().changeState({ skinType });
  const store = resultsStore({ product: { ...known, algorithmicGroup } });
  expect(store.getState().isFaceCare()).toBe(isJudged);
});

test('a photo of a scan takes the place of all its pictures', () => {
  const store = resultsStore({ product: { ...known, image_main_link: 'old' } });
  store.getState().addProductImage('https://photos/1');
  const { front_photo, product } = store.getState();
  const photo = 'https://photos/1';
  expect([front_photo, product.image_main_link, product.image_list_link]).toEqual([photo, photo, photo]);
  expect([product.image_hero_link, product.image_thumbnail_link]).toEqual([photo, photo]);
});
