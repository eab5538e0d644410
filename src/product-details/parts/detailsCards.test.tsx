import { cleanup, render } from '@testing-library/react';
import type { ReactNode } from 'react';

import { userDetails } from '@/account/userDetails';
import { loadUIAssets } from '@/assets/loadUIAssets';

import { Provider } from '../resultsContext';
import { resultsStore } from '../resultsStore';
import { Levels } from './Levels';
import { LifestyleResults } from './LifestyleResults';
import { SkinConcernsMatch } from './SkinConcernsMatch';

function textOf(card: ReactNode, results: object) {
  const createStore = () => {
    const store = resultsStore();
    store.setState(results);
    return store;
  };
  render(<Provider createStore={createStore}>{card}</Provider>);
  return document.body.textContent;
}

beforeAll(loadUIAssets);
afterEach(cleanup);

const untouched = "This product doesn't address any of your concerns.";
const others = 'Your other concerns will most likely not be affected';

test.each([
  [{}, [untouched], [others]],
  [{ neutral_match: ['concern_pores'] }, [untouched, others], ['pores']],
  [{ positive_match: ['concern_pores'] }, ['pores(58%)'], [untouched, others]],
  [
    { negative_match: ['concern_redness'], neutral_match: ['concern_pores'] },
    ['redness(0%)', others],
    [untouched],
  ],
])('of the concerns %p the user reads %p', (matches, shown, missing) => {
  const match = { positive_match: [], negative_match: [], neutral_match: [], ...matches };
  const text = textOf(<SkinConcernsMatch />, {
    product: { concern_pores: 0.58 },
    derived: { skinConcernsMatchUser: match },
  });
  for (const words of [...shown, 'See all concerns']) expect(text).toContain(words);
  for (const words of missing) expect(text).not.toContain(words);
});

test.each([
  ['an acid', { ingredient_filter: ['AHA'] }],
  ['perfume', { tag_fragrance: true }],
])('nobody reads that %s calms the skin that reacts to it', (_, product) => {
  userDetails.getState().changeState({ skinConcerns: ['concern_rosacea', 'concern_redness'] });
  const skinConcernsMatchUser = {
    positive_match: ['concern_redness', 'concern_wrinkles'],
    negative_match: ['concern_rosacea'],
    neutral_match: [],
  };
  const text = textOf(<SkinConcernsMatch />, { product, derived: { skinConcernsMatchUser } });
  expect(text).toMatch(/rosacea.*wrinkles/);
  expect(text).not.toContain('redness');
});

const noChoices = "You didn't select any lifestyle choices.";

const lifestyleText = (lifestyleChoices: string[], lifestyleSatisfaction: object, ingredients: string[]) => {
  userDetails.getState().changeState({ lifestyleChoices });
  const product = { ingredients_normalized: ingredients, tag_gluten: true };
  return textOf(<LifestyleResults />, { product, derived: { lifestyleSatisfaction } });
};

test.each([
  [[], { positive: [], negative: [] }, noChoices],
  [['tag_cruelty_free'], { positive: [], negative: [] }, 'Cruelty-free'],
  [['tag_vegan', 'tag_gluten'], { positive: ['tag_vegan'], negative: ['tag_gluten'] }, 'Gluten-freeVegan'],
  // "Safe in pregnancy" can't be judged if some ingredients are unknown: it comes last, without a mark.
  [
    ['tag_pregnant', 'tag_vegan'],
    { positive: ['tag_vegan'], negative: ['tag_pregnant'] },
    'VeganPregnancy-safe',
  ],
])('who chose %p is told how the product meets that', (choices, satisfaction, words) => {
  expect(lifestyleText(choices, satisfaction, ['Water']).endsWith(words)).toBe(true);
});

test('a product without known ingredients is no more vegan than its brand says', () => {
  const positive = ['tag_vegan', 'tag_cruelty_free'];
  const text = lifestyleText(positive, { positive, negative: [] }, []);
  expect(text).toContain('Cruelty-free');
  expect(text).not.toContain('Vegan');
});

test.each([
  [
    'concern_redness',
    { lvl_allergen: -1, lvl_fragrance: 0, lvl_preservative: 3 },
    /Allergensunknown.*zero.*high/,
  ],
  ['concern_redness', { lvl_allergen: 0, lvl_fragrance: 0 }, /^$/],
  ['concern_pores', { lvl_allergen: 3 }, /^$/],
])('who has %p is warned of the levels %p', (concern, productDetails, words) => {
  userDetails.getState().changeState({ skinConcerns: [concern] });
  expect(textOf(<Levels />, { productDetails })).toMatch(words);
});
