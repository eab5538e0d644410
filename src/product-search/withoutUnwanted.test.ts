import { withoutUnwanted } from './withoutUnwanted';

test.each([
  ['fragrance free cream', 'cream', ['tag_fragrance=false']],
  ['cream free of fragrance', 'cream ', ['tag_fragrance=false']],
  ['crema sin perfume', 'crema ', ['tag_fragrance=false']],
  ['Silicone-Free primer without parabens', 'primer ', ['tag_parabens=false', 'tag_silicone=false']],
  ['parfümfreie Creme', 'Creme', ['tag_fragrance=false']],
  ['Creme frei von Duftstoffen und Silikonen', 'Creme ', ['tag_fragrance=false', 'tag_silicone=false']],
  ['parfüm- und parabenfreies Gel', 'Gel', ['tag_fragrance=false', 'tag_parabens=false']],
  ['sin perfume, sulfatos ni gluten', '', ['tag_fragrance=false', 'tag_sls=false', 'tag_gluten=false']],
  ['cream without parabens and with silicone', 'cream and with silicone', ['tag_parabens=false']],
  ['nut free cream', 'nut free cream', []],
  ['carefree  gel', 'carefree  gel', []],
  ['free spirit', 'free spirit', []],
])('“%s” looks for “%s”', (term, words, filter) => {
  expect(withoutUnwanted(term)).toEqual({ words, filter });
});
