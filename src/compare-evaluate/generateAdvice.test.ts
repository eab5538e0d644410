import { t } from '@/language/t';
import type { GoalScore } from '@/product-knowledge/routine-steps/routineEvaluation';
import { classesInPlenty, classesThatBurn } from '@/product-knowledge/ingredients/strongClasses';
import { skinGoals } from '@/product-knowledge/skin/skinGoals';

import { adviceRules, defaultAdvice } from './adviceRules';
import { generateAdvice, type GoalScores } from './generateAdvice';

const score = (stars: number, advice: GoalScore['advice'] = []): GoalScore => ({
  score: stars,
  stars,
  explanation: {},
  advice,
});
const told = (
  scores: GoalScores,
  ...goals: Parameters<typeof generateAdvice> extends [unknown, ...infer G] ? G : never
) =>
  generateAdvice(scores, ...goals).map(({ label, category, goalKeys }) => [t(label), category, ...goalKeys]);

it('knows something for every goal that nothing serves', () => {
  expect(Object.keys(defaultAdvice).sort()).toEqual(Object.keys(skinGoals).sort());
  for (const [advice, step] of Object.values(defaultAdvice)) {
    expect(adviceRules.find((rule) => rule.advice === advice && rule.step === step)).toBeDefined();
  }
});

it('tells once what two goals ask for, with the stronger claim', () => {
  expect(told([], ['Pore_unclogging'], ['Regulates_Sebum_production', 'Antioxidant'])).toEqual([
    ['BHA serum', 'must_have', 'Pore_unclogging', 'Regulates_Sebum_production'],
    ['Vitamin C serum', 'nice_to_have', 'Antioxidant'],
  ]);
});

it.each<[string, GoalScore, string[]]>([
  ['nothing for a goal that is served in plenty', score(3, [['BHA', 'serum']]), []],
  ['nothing where a start is made and the server has no idea', score(1), []],
  ['at the step that the server names', score(1, [['Vitamin_A', 'moisturizer']]), ['Retinol moisturizer']],
  ['at another step where there is no rule for this one', score(2, [['BHA', 'moisturizer']]), ['BHA serum']],
  ['nothing that no rule knows', score(0, [['Moonlight', 'serum']]), []],
  ['the usual advice where the server has none', score(0, [[null, 'serum']]), ['Retinol serum']],
])('advises %s', (_, goalScore, labels) => {
  const advice = generateAdvice([['Stimulates_collagen', goalScore]], ['Stimulates_collagen'], []);
  expect(advice.map(({ label }) => t(label))).toEqual(labels);
});

it.each<[string, string[], string[]]>([
  [
    'all that is missing to gentle skin care',
    ['Vitamin_B3'],
    ['BHA serum', 'Glycolic Acid serum', 'Retinol serum'],
  ],
  ['no more acids to who has one', ['BHA'], ['Niacinamide serum', 'Retinol serum']],
  ['no third strong ingredient', ['AHA', 'Vitamin_A_Derivative'], ['Niacinamide serum', 'Vitamin C serum']],
])('advises %s', (_, held, labels) => {
  const goals = ['Pore_unclogging', 'Exfoliates_outer_skin_layer', 'Stimulates_collagen'] as const;
  const advice = generateAdvice([], goals, [], classesInPlenty(held));
  expect(advice.map(({ label }) => t(label))).toEqual(labels);
});

it('advises nothing that burns to whoever has rosacea', () => {
  const goals = ['Pore_unclogging', 'Exfoliates_outer_skin_layer', 'Stimulates_collagen'] as const;
  const advice = generateAdvice([], goals, [], classesThatBurn(['concern_dullness', 'concern_rosacea']));
  expect(advice.map(({ label }) => t(label))).toEqual(['Niacinamide serum', 'Vitamin C serum']);
  // A niacinamide serum that is advised in place of an acid must not contain one.
  expect(advice[0]!.filter.exclude_ingredient_filter).toContain('BHA');
});

it('has words for whatever it advises', () => {
  expect(adviceRules.map(({ label }) => t(label)).filter((text) => text.includes('.'))).toEqual([]);
});
