import {
  processExpectationTimeEffectsData,
  transformExpectedTimeDataForChart,
} from '../ingredients/expectedEffects';
import { transformProductsToIngredientsSteps } from '../ingredients/ingredientSteps';
import { extractDataFromProducts, type SetProduct } from './productSetSummary';
import { quality } from '../ingredients/quality';

const cream: SetProduct = {
  id: 1,
  sub_group: 'day cream',
  dry: 0.7,
  concern_sensitive_skin: 0.7,
  concern_wrinkles: 0.8,
  concern_eczema: 0.3,
  tag_vegan: false,
  tag_peg: true,
  ingredients_normalized: ['Water', 'Retinol'],
  specialIngredientsData: {
    expectationTime: {
      Retinol: { Stimulates_collagen: 4, Pore_unclogging: 2 },
      Zinc: { Pore_unclogging: 1 },
    },
  },
};
const serum: SetProduct = {
  ...cream,
  id: 2,
  sub_group: 'serum',
  tag_comedogenic: true,
  ingredients_normalized: ['Water'],
};
const shampoo: SetProduct = { id: 3, sub_group: 'shampoo', dry: 1, concern_wrinkles: 1 };

it('adds up what a set of products does for a person', () => {
  const profile = { skinType: 'dry', skinConcerns: ['concern_wrinkles', 'concern_eczema'] };
  expect(extractDataFromProducts([cream, serum, shampoo], profile)).toMatchObject({
    overall_matches: [{ id: 1, overallScore: { score: 71 } }, { id: 2 }, { id: 3, overallScore: null }],
    matched_concerns: [{ concern_wrinkles: 2 }, { concern_eczema: 0 }],
    negative_for_sensitive: true,
    is_acne_prone: false,
    is_comedogenic: ['tag_comedogenic'],
    lifestyle_tags: ['tag_peg', 'tag_comedogenic'],
    all_ingredients: ['Water', 'Retinol'],
    active_ingredients: [],
    expectation_time: [{ Retinol: { Stimulates_collagen: 4 } }, { Retinol: { Stimulates_collagen: 4 } }, {}],
  });
});

it('matches nothing without a skin type, and counts nothing without concerns', () => {
  expect(extractDataFromProducts([cream], { skinConcerns: ['concern_wrinkles'] }).matched_concerns).toEqual([
    { concern_wrinkles: 0 },
  ]);
  expect(extractDataFromProducts([cream], {})).toMatchObject({
    matched_concerns: undefined,
    negative_for_sensitive: false,
    expectation_time: [{}],
  });
});

it('charts when the effects show', () => {
  const effects = processExpectationTimeEffectsData([
    { Retinol: { Stimulates_collagen: 2.3, Antioxidant: 0 } },
    { 'Ascorbic Acid': { Stimulates_collagen: 12, Controls_melanin: 0.5 } },
    { Caffeine: { Stimulates_collagen: 'soon' as unknown as number } },
  ]);
  expect(effects).toEqual([
    { effect: 'Antioxidant', weeks: 0, ingredients: ['Retinol'] },
    { effect: 'Controls_melanin', weeks: 1, ingredients: ['Ascorbic Acid'] },
    { effect: 'Stimulates_collagen', weeks: 12, ingredients: ['Retinol', 'Ascorbic Acid'] },
  ]);
  const chart = transformExpectedTimeDataForChart(
    [...effects, { effect: 'constructor', weeks: 1, ingredients: [] }],
    (key) => key,
  );
  expect(chart.data[0]).toEqual({
    x: 0.4,
    y: 0,
    x_label: 'W0.4',
    y_label: 'routineGoals.Antioxidant.goal_short',
  });
  expect(chart.xAxisLabels).toEqual(['W0.4', 'W1', 'W12']);
  expect(chart.yAxisLabels.at(-1)).toBe('Unknown');
  expect(transformExpectedTimeDataForChart([], (key) => key)).toEqual({
    data: [],
    xAxisLabels: [],
    yAxisLabels: [],
  });
});

it('asks the evaluator about each ingredient at the step where it is used', () => {
  const at = (schedule: object) =>
    transformProductsToIngredientsSteps([{ ingredients_normalized: ['Retinol'], schedule }]);
  expect(at({ step: 'treatment' })).toEqual([['Retinol', 'serum']]);
  expect(at({ step: 'treatment', evaluation_step: 'moisturizer' })).toEqual([['Retinol', 'moisturizer']]);
  expect(at({ step: 'other' })).toEqual([]);
  expect(
    transformProductsToIngredientsSteps([
      { ingredients_normalized: ['Retinol'] },
      { schedule: { step: 'toning' } },
    ]),
  ).toEqual([]);
});

test('the shares and counts of good, bad, neutral and questionable ingredients', () => {
  expect(quality([1, 0, -1, -2, -3])).toEqual([20, 20, 40, 20, 1, 1, 2, 1]);
  expect(quality([])).toEqual([0, 0, 0, 0, 0, 0, 0, 0]);
});
