import { surfactantRows, uvFilterRows } from './analysedIngredients';

const names = ['Aqua', 'Sodium Laureth Sulfate', 'Decyl Glucoside'];

test('surfactants stand in the order of the label, and an unknown irritation is none of the levels', () => {
  const information = {
    10: { Surfactant_type: 'Anionic', Pros: 'foams, cleans deeply', Cons: '', Irritation_level: '2' },
    2: { Irritation_level: 'who knows' },
    1: { Pros: null, Cons: 'dries', Irritation_level: 0 },
  };
  expect(surfactantRows(information, names)).toEqual([
    { name: 'Sodium Laureth Sulfate', type: 'unknown', pros: [], cons: ['dries'], irr_lvl: 0 },
    { name: 'Decyl Glucoside', type: 'unknown', pros: [], cons: [], irr_lvl: -1 },
    { name: '', type: 'Anionic', pros: ['foams', 'cleans deeply'], cons: [], irr_lvl: 2 },
  ]);
  expect(surfactantRows(information, undefined)).toEqual([]);
});

test('nobody is promised a protection that was never measured', () => {
  expect(uvFilterRows({ 1: { UVB_protection: 'high' } }, names)).toMatchObject([{ uva: '?', uvb: 'high' }]);
});
