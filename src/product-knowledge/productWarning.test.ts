import { cardWarning, isAvoided, warningsFor } from './productWarning';

const nobody = { isPregnant: false, isTeenager: false, isBelow15: false };
const retinolSerum = { sub_group: 'serum', tag_pregnant: true, ingredient_filter: ['Vitamin_A'] };
const acidCleanser = { sub_group: 'gel cleanser', tag_pregnant: true, ingredient_filter: ['BHA'] };

test.each([
  ['an adult', {}, [], []],
  ['somebody pregnant', { isPregnant: true }, ['pregnancy'], ['askInPregnancy']],
  ['somebody of 17', { isTeenager: true }, ['age'], []],
  ['somebody of 14', { isTeenager: true, isBelow15: true }, ['age'], ['age']],
  ['skin with rosacea', { skinConcerns: ['concern_rosacea'] }, ['burning'], []],
  [
    'somebody pregnant with eczema',
    { isPregnant: true, skinConcerns: ['concern_eczema'] },
    ['pregnancy', 'burning'],
    ['askInPregnancy'],
  ],
])('warns %s', (_, care, ofSerum, ofCleanser) => {
  const warnings = [retinolSerum, acidCleanser].map((product) =>
    warningsFor(product, { ...nobody, ...care }),
  );
  expect(warnings).toEqual([ofSerum, ofCleanser]);
});

test.each([
  [['concern_rosacea'], [], 'perfumed'],
  [['concern_rosacea'], ['tag_fragrance'], 'avoided'],
  [['concern_pores'], [], undefined],
])('skin with %j and the choices %j has perfume named as %s', (skinConcerns, lifestyleChoices, expected) => {
  const lotion = { sub_group: 'day cream', tag_fragrance: true };
  expect(cardWarning(lotion, { ...nobody, skinConcerns, lifestyleChoices })).toBe(expected);
});

test('the young may wash with what would be too much in a cream', () => {
  const zinc = { ingredient_filter: ['Zinc Gluconate', 'Peptide'] };
  const teenager = { ...nobody, isTeenager: true, isBelow15: true };
  const warnings = ['gel cleanser', 'day cream'].map((sub_group) =>
    warningsFor({ ...zinc, sub_group }, teenager),
  );
  expect(warnings).toEqual([[], ['age']]);
});

test.each([
  [{}, false],
  [{ blacklisted: ['Retinol'] }, true],
  [{ lifestyleChoices: ['tag_silicone'] }, true],
  [{ lifestyleChoices: ['tag_vegan', 'tag_cruelty_free'], blacklisted: ['Water'] }, false],
])('who has chosen %j avoids a product: %s', (choices, expected) => {
  const serum = { ingredients_normalized: ['Retinol'], tag_silicone: true, tag_cruelty_free: true };
  expect(isAvoided(serum, choices)).toBe(expected);
});
