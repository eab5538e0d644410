import { carriedOver, labelsOf, matching, toggled } from './pickerSelection';

const items = [
  { value: 'mx', label: 'México' },
  { value: 'es', label: 'España' },
];

it('keeps and hands back values that no item stands for', () => {
  expect(toggled(['gone', 'mx'], 'es')).toEqual(['gone', 'mx', 'es']);
  expect(toggled(['gone', 'mx'], 'mx')).toEqual(['gone']);
  expect(labelsOf(items, ['es', 'gone'])).toBe('España, gone');
});

it('finds labels without their accents', () => {
  expect(matching(items, ' mexi')).toEqual([items[0]]);
  expect(matching(items, '')).toEqual(items);
  expect(matching(items, 'peru')).toEqual([]);
});

it('keeps what was ticked and unticked when a late answer changes the selection', () => {
  expect(carriedOver(['kept', 'ticked'], ['kept', 'unticked'], ['kept', 'unticked', 'late'])).toEqual([
    'kept',
    'late',
    'ticked',
  ]);
  expect(carriedOver(['old'], ['old'], ['late'])).toEqual(['late']);
});
