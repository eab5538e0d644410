import { cardWarning, warningsFor } from './productWarning';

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
  ['medicine: Mercury', 'poison'],
  ['medicine: Clobetasol Propionate', 'medicine'],
])('a card says of a cream with “%s”: %s', (danger, warning) => {
  expect(cardWarning({ sub_group: 'day cream', ingredient_filter: [danger] }, nobody)).toBe(warning);
});

test.each([
  [['concern_rosacea'], [], 'perfumed'],
  [['concern_rosacea'], ['tag_fragrance'], 'perfumed'],
  [['concern_pores'], ['tag_fragrance'], 'avoided'],
  [['concern_pores'], [], undefined],
])('skin with %j and the choices %j has perfume named as %s', (skinConcerns, lifestyleChoices, expected) => {
  const lotion = { sub_group: 'day cream', tag_fragrance: true };
  expect(cardWarning(lotion, { ...nobody, skinConcerns, lifestyleChoices })).toBe(expected);
  expect(cardWarning({ ...lotion, sub_group: 'perfume' }, { ...nobody, skinConcerns })).toBe(undefined);
});

test.each([
  ['day cream', [], ['age'], ['age']],
  ['sun protection', [], [], ['age']],
  ['day cream spf', [], [], ['age']],
  ['gel cleanser', [], [], ['age']],
  ['deodorant', [], [], ['age']],
  ['foundation', [], [], ['age']],
  // A scanned product may have no category.
  [undefined, [], ['age'], ['age']],
])('the young are warned of what harms them in: %s', (sub_group, ofNeedless, ofMild, ofStrong) => {
  const teenager = { ...nobody, isTeenager: true, isBelow15: true };
  const warnings = [['Zinc Gluconate', 'Peptide'], ['Vitamin_C'], ['AHA']].map((ingredient_filter) =>
    warningsFor({ sub_group, ingredient_filter }, teenager),
  );
  expect(warnings).toEqual([ofNeedless, ofMild, ofStrong]);
});

test.each([
  [{}, undefined],
  [{ blacklisted: ['Retinol'] }, 'avoided'],
  [{ lifestyleChoices: ['tag_silicone'] }, 'notAsChosen'],
  [{ lifestyleChoices: ['tag_vegan', 'tag_cruelty_free'], blacklisted: ['Water'] }, undefined],
])('who has chosen %j reads on a card: %s', (choices, expected) => {
  const serum = { ingredients_normalized: ['Retinol'], tag_silicone: true, tag_cruelty_free: true };
  expect(cardWarning(serum, { ...nobody, ...choices })).toBe(expected);
});
