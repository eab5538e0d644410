import { ingredientRows, readFilter, visibleRows } from './ingredientRows';

const params = {
  ingredients: ['Water', 'Parfum', ''],
  ingredients_normalized: ['Aqua', 'Fragrance', 'Nameless', 'Panthenol (d/l)'],
  ingredient_qualities: [-1, -2, 1, 2],
  noteworthy_ingredients: { 'Panthenol (d/l)': {} },
};
const saved = { blacklisted: ['Fragrance'], whitelisted: ['Fragrance', 'Panthenol (d/l)'] };
const rows = ingredientRows(params, saved)!;

test('ingredients keep their place on the label and are found by their own names', () => {
  expect(rows).toMatchObject([
    { ingredient: 'Water', position: 1, quality: 'neutral', isBlacklisted: false },
    { ingredient: 'Parfum', position: 2, quality: 'questionable', isBlacklisted: true, isWhitelisted: true },
    { ingredient: 'Panthenol (d/l)', position: 4, quality: 'positive', isNoteworthy: true },
  ]);
  expect(ingredientRows({ ...params, ingredient_qualities: null }, saved)).toBeUndefined();
});

test.each([
  ['', false, [1, 2, 4]],
  ['show_everything', true, [4, 2, 1]],
  ['show_questionable', false, [2]],
  ['show_noteworthy', false, [4]],
  ['show_negative', false, []],
])('opened with %p, alphabetical %p', (initial_filter, isAlphabetical, positions) => {
  const visible = visibleRows(rows, readFilter(initial_filter), isAlphabetical);
  expect(visible.map(({ position }) => position)).toEqual(positions);
});
