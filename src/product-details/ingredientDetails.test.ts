import { t } from '@/language/t';

import {
  explainedFunctions,
  ingredientSections,
  ingredientWarnings,
  sectionText,
  translateSentences,
  withSnakeCaseKeys,
} from './ingredientDetails';

const all = ['tag_pregnant', 'tag_allergen', 'tag_comedogenic'];

test.each([
  [{ 'EU Banned': 1, Pregnant: 3, Allergen: 3 }, [], ['euBanned']],
  [{ Pregnant: 1, Allergen: 1, Comedogenic: 1.9 }, all, ['low']],
  [{ Pregnant: 2, Comedogenic: 3.9 }, all, ['pregnancyMed', 'comedogenicityMedium']],
  [{ Pregnant: 3, Allergen: 7, Comedogenic: 4 }, all, ['pregnancyHigh', 'comedogenicityHigh']],
  [{ 'EU Banned': 0, Vegan: 3 }, all, []],
  [null, all, []],
])('of %p people who chose %p are warned: %p', (customization, choices, warnings) => {
  expect(ingredientWarnings({ id: 1, name: 'Linalool', customization }, choices)).toEqual(warnings);
});

test('only what says more than the name is there to read', () => {
  const sentence = 'x'.repeat(40 + 'Urea'.length);
  const info = { id: 1, name: 'Urea', description: sentence, opinion: `${sentence}!`, restrictions: [] };
  expect(ingredientSections(info)).toEqual([{ heading: 'opinion', body: `${sentence}!` }]);
});

test('known functions and sentences are told in the words of the app, others as they stand', () => {
  expect(explainedFunctions('humectant, made up, UV Filter', t).map(({ name }) => name)).toEqual([
    'HUMECTANT',
    'UV FILTER',
  ]);
  const body = 'The EU considers this ingredient hazardous to the environment. Sinks slowly';
  expect(sectionText({ heading: 'environmental_warning', body }, t)).toBe(`${body}.`);
  expect(translateSentences('Ingredient is not suitable for a vegan lifestyle. ', t)).toBe(
    'Ingredient is not suitable for a vegan lifestyle.',
  );
});

test('the facts of UV filters are read however their keys are spelled', () => {
  const facts = { 'UVA Protection': true, endocrineDisrupting: false, physical_or_chemical: 'mineral' };
  expect(withSnakeCaseKeys(facts)).toEqual({
    uva_protection: true,
    endocrine_disrupting: false,
    physical_or_chemical: 'mineral',
  });
});
