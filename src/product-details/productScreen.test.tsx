import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { cleanup, render, screen } from '@testing-library/react';
import dayjs from 'dayjs';

import { userDetails } from '@/account/userDetails';
import { loadUIAssets } from '@/assets/loadUIAssets';
import { t } from '@/language/t';
import { generateProductUsageGuide } from '@/product-knowledge/ingredients/usageGuide';
import { savedListsKey, savedProductsKey } from '@/saved-products/savedCache';
import { queryClient } from '@/server-access/queryClient';
import type { Reading } from '@/server-access/reading';

import { DetailsRequestContext } from './detailsRequest';
import { ProductDetails } from './parts/ProductDetails';
import { Provider } from './resultsContext';
import { resultsStore } from './resultsStore';

const Stack = createNativeStackNavigator();
const nothing = () => undefined;
const refresh = { isRefreshing: false, hasFailed: false, onRefresh: nothing };

const known = { data: {}, failureReason: null, error: null, refetch: () => Promise.resolve() };

async function show(product: object, source = 'db', request: Reading<unknown> = known) {
  const shown = { name: 'Night Serum', algorithmicGroup: 'serum', sub_group: 'serum', ...product };
  const store = () => {
    const results = resultsStore({ product: shown, strapi_id: 42, source });
    results.getState().judgeAgain();
    const usageGuideData = generateProductUsageGuide({}, { sub_group: 'serum' }, t);
    results.setState(({ derived }) => ({ derived: { ...derived, usageGuideData } }));
    return results;
  };
  render(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="ProductDetails">
            {() => (
              <Provider createStore={store}>
                <DetailsRequestContext value={request}>
                  <ProductDetails isScan={source === 'scan'} refresh={refresh} />
                </DetailsRequestContext>
              </Provider>
            )}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );
  await screen.findByText('Effectiveness & Quality');
  return document.body.textContent;
}

beforeAll(loadUIAssets);
beforeEach(() => {
  userDetails.getState().changeState({ skinType: 'dry', dob: null, lifestyleChoices: [], blacklisted: [] });
  queryClient.setQueryData(['specialIngredients'], []);
  queryClient.setQueryData(savedListsKey, []);
  queryClient.setQueryData(savedProductsKey, []);
  queryClient.setQueryData(['product-reviews-single', 42], [{ skinType: 'overall', overall: 4.25 }]);
});
afterEach(cleanup);

test.each([
  [13, ['Bakuchiol'], true],
  [13, ['Sulfur'], true],
  [17, ['Bakuchiol'], true],
  [17, ['Sulfur'], false],
  [20, ['Bakuchiol'], false],
  [null, ['Bakuchiol'], false],
])('at the age of %p a product with %p is warned of: %p', async (age, ingredient_filter, isWarned) => {
  const dob = age && dayjs().subtract(age, 'year').subtract(1, 'day').format('YYYY-MM-DD');
  userDetails.getState().changeState({ dob: dob || null });
  expect((await show({ ingredient_filter })).includes('Not suitable for teenage skin')).toBe(isWarned);
});

test('the match stands below a warning for the young, without praise', async () => {
  const dob = dayjs().subtract(17, 'year').subtract(1, 'day').format('YYYY-MM-DD');
  userDetails.getState().changeState({ dob });
  const scores = { dry: 0.8, concern_sensitive_skin: 0.9 };
  expect(await show({ ...scores, ingredient_filter: ['AHA'] })).toMatch(
    /80% match.*Not suitable for teenage skin\./,
  );
});

test.each([
  ['beside a score', { dry: 0.8, concern_sensitive_skin: 0.9 }],
  ['of what has no score', { algorithmicGroup: 'haircare', sub_group: 'shampoo' }],
  ['in pregnancy', { dry: 0.8, concern_sensitive_skin: 0.9, tag_pregnant: true }],
])('what the user avoids is named, %s', async (_, product) => {
  const lifestyleChoices = ['tag_fragrance', 'tag_pregnant'];
  userDetails.getState().changeState({ lifestyleChoices, blacklisted: ['Glycerin'] });
  const text = await show({ ...product, ingredients_normalized: ['Glycerin'], tag_fragrance: true });
  expect(text.split('Contains what you avoid: Fragrances, Glycerin.')).toHaveLength(2);
});

test.each([
  [{ tag_pregnant: true, ingredient_filter: ['Vitamin_A'] }, false],
  // Salicylic acid may be used in pregnancy if a doctor allows it, so its usage is explained.
  [{ tag_pregnant: true, ingredient_filter: ['BHA'] }, true],
])('in pregnancy the page of %p says how to use it: %p', async (product, isTold) => {
  userDetails.getState().changeState({ lifestyleChoices: ['tag_pregnant'] });
  expect((await show(product)).includes('Usage & Application')).toBe(isTold);
});

test("a scan doesn't show the reviews of the product that happens to have its number", async () => {
  expect(await show({})).toContain('4.3 user rating');
  cleanup();
  expect(await show({}, 'scan')).not.toContain('user rating');
});

test('a product that a list hands over without its large picture can be enlarged too', async () => {
  await show({ image_main_link: 'https://pictures/42.png' });
  screen.getByRole('button', { name: 'Enlarge the photo' });
});

test('nobody reads an all-clear for ingredients that nobody knows', async () => {
  const ingredients_normalized = ['Water'];
  const failed = { ...known, data: undefined, failureReason: new Error() };
  expect(await show({ ingredients_normalized })).toMatch(/0avoided ingredients.*1number of.*0positive/i);
  cleanup();
  expect(await show({ ingredients_normalized: [] })).toMatch(/–avoided ingredients.*–number of.*–positive/i);
  cleanup();
  // The names of the ingredients came from the list; only their analysis is missing.
  expect(await show({ ingredients_normalized }, 'db', failed)).toMatch(
    /0avoided ingredients.*1number of.*–positive/i,
  );
});

const unscored = { combination: null, oily: null, normal: null, dry: null };

test.each([
  [{ skinType: null }, {}, 'Complete your skin profile'],
  [{}, { algorithmicGroup: 'haircare' }, 'We only evaluate skincare products'],
  [{}, { algorithmicGroup: 'haircare', ...unscored }, 'We only evaluate skincare products'],
  [{}, unscored, 'We know too few of its ingredients'],
  [{}, { algorithmicGroup: '' }, "we don't know the product's category"],
])(
  'for the user %p and the product %p the reason for a missing score is told',
  async (user, product, reason) => {
    userDetails.getState().changeState(user);
    const texts = await show(product);
    expect(texts).toContain(reason);
    expect(texts).not.toContain('Skin Compatibility');
  },
);
