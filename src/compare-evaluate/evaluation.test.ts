import { evaluate } from './evaluation';

test('promises nothing of a product that is not for the user', () => {
  const serum = {
    id: 1,
    sub_group: 'serum',
    dry: 0.9,
    concern_sensitive_skin: 0.9,
    concern_wrinkles: 0.9,
    ingredients_normalized: ['Retinol'],
  };
  const cream = { ...serum, id: 2, sub_group: 'day cream', ingredients_normalized: ['Squalane'] };
  const evaluation = evaluate([serum, cream], false, {
    profile: { skinType: 'dry', skinConcerns: ['concern_wrinkles'] },
    scores: [],
    table: [{ ingredient: 'Retinol', expectation_time: { Stimulates_collagen: 12 } }],
    today: '2027-01-02',
    isWarned: ({ id }) => id === serum.id,
  });
  expect(evaluation).toMatchObject({
    overall_matches: [{ overallScore: null }, { overallScore: { score: expect.any(Number) } }],
    matched_concerns: [{ concern_wrinkles: 1 }],
    expectation_time: [{}],
  });
});
