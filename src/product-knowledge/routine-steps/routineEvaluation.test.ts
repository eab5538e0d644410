import type { IngredientStep } from '../ingredients/ingredientSteps';
import { type EvaluationRow, getRoutineEvaluationScore } from './routineEvaluation';

const main = (
  ingredient: string,
  detail_points: number,
  more: Partial<EvaluationRow> = {},
): EvaluationRow => ({
  ingredient,
  step: 'serum',
  key: 'main_active_level',
  function: 'Antioxidant',
  detail_points,
  cause: `${ingredient}_cause`,
  ...more,
});
const bonus = (ingredient: string, detail_points: number, step = 'moisturizer') =>
  main(ingredient, detail_points, { key: 'bonus_1', step });
const raised = { gets_bonus: true, bonus_group: 1 };

const evaluate = (pairs: IngredientStep[], rows: EvaluationRow[]) =>
  Object.fromEntries(getRoutineEvaluationScore(pairs, rows));

it.each([
  ['above 1 point each further one counts half', 1.6, 3.7, 3],
  ['below 1 point it gives no star', 0.8, 3.2, 2],
  ['it ends at 1.75', 2.5, 4.15, 3],
  ['whatever comes on top', 4, 4.15, 3],
])('raises a rating by its helpers: %s', (_, helperPoints, score, stars) => {
  const rows = [main('Retinol', 2.4, raised), bonus('Niacinamide', helperPoints)];
  const pairs: IngredientStep[] = [
    ['Retinol', 'serum'],
    ['Niacinamide', 'serum'],
    ['Niacinamide', 'serum'],
  ];
  const { Antioxidant } = evaluate(pairs, rows);
  expect(Antioxidant).toMatchObject({
    stars,
    explanation: {
      main: ['Retinol', 'Retinol_cause', 'serum'],
      bonus: [['Niacinamide', 'Niacinamide_cause', 'serum']],
    },
  });
  expect(Antioxidant?.score).toBeCloseTo(score);
});

it('lets an ingredient help neither itself nor at another step than its own', () => {
  const rows = [main('Retinol', 2, raised), bonus('Retinol', 1, 'serum'), bonus('Niacinamide', 1)];
  const pairs: IngredientStep[] = [
    ['Retinol', 'serum'],
    ['Niacinamide', 'cleanser'],
  ];
  expect(evaluate(pairs, rows).Antioxidant).toMatchObject({ score: 2, stars: 2, explanation: { bonus: [] } });
});

it('takes the best rating, the first of equals, and the advice of all equals once', () => {
  const rows = [
    main('Tocopherol', 1, { advice: ['weak', 'serum'] }),
    main('Ferulic Acid', 2, { advice: ['more', 'serum'] }),
    main('Ascorbic Acid', 2, { advice: ['more', 'serum'] }),
    main('Retinol', 2, { advice: null, step: 'moisturizer' }),
  ];
  const pairs: IngredientStep[] = [
    ['Tocopherol', 'serum'],
    ['Ferulic Acid', 'serum'],
    ['Ascorbic Acid', 'serum'],
    ['Retinol', 'serum'],
  ];
  expect(evaluate(pairs, rows)).toEqual({
    Antioxidant: {
      score: 2,
      stars: 2,
      explanation: { main: ['Ferulic Acid', 'Ferulic Acid_cause', 'serum'], bonus: [] },
      advice: [['more', 'serum']],
    },
  });
});

it('finds nothing where nothing is rated above 0', () => {
  expect(evaluate([['Water', 'serum']], [main('Water', 0)])).toEqual({
    Antioxidant: { score: 0, stars: 0, explanation: {}, advice: [] },
  });
  expect(evaluate([['Water', 'serum']], [bonus('Water', 2, 'serum')])).toEqual({});
  expect(evaluate([], [])).toEqual({});
});
