import { withoutUnwanted } from './withoutUnwanted';

test.each([
  ['fragrance free cream', 'cream', ['tag_fragrance=false']],
  ['cream free of fragrance', 'cream ', ['tag_fragrance=false']],
  ['crema sin perfume', 'crema ', ['tag_fragrance=false']],
  ['Silicone-Free primer without parabens', 'primer ', ['tag_silicone=false', 'tag_parabens=false']],
  ['parfümfreie Creme', 'Creme', ['tag_fragrance=false']],
  ['nut free cream', 'nut free cream', []],
  ['carefree  gel', 'carefree  gel', []],
  ['free spirit', 'free spirit', []],
])('“%s” looks for “%s”', (term, words, filter) => {
  expect(withoutUnwanted(term)).toEqual({ words, filter });
});
