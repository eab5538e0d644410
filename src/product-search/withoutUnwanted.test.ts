import { withoutUnwanted } from './withoutUnwanted';

const noLanolin = 'ingredients_normalized NOT IN ["Lanolin","Lanolin Alcohol"] AND tag_eu_banned=false';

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
  ['vegan and cruelty-free cleanser', 'cleanser', ['tag_cruelty_free=true', 'tag_vegan=false']],
  ['unscented moisturizer', 'moisturizer', ['tag_fragrance=false']],
  ['halal Creme ohne Tierversuche', 'Creme ', ['tag_cruelty_free=true', 'tag_halal=false']],
  ['crema vegana no comedogénica', 'crema ', ['tag_vegan=false', 'tag_comedogenic=false']],
  ['lanolin free hand cream', 'hand cream', [noLanolin]],
  ['lanolinfreie Creme ohne Parfum', 'Creme ', ['tag_fragrance=false', noLanolin]],
  ['not vegan or non-vegan', 'not vegan or non-vegan', []],
  ['nut free cream', 'nut free cream', []],
  ['carefree  gel', 'carefree  gel', []],
  ['free spirit', 'free spirit', []],
])('“%s” looks for “%s”', (term, words, filter) => {
  expect(withoutUnwanted(term)).toEqual({ words, filter });
});

test.each(['retinol free cream', 'cream without retinol', 'crema sin retinol', 'Creme ohne Retinol'])(
  '“%s” finds no form of vitamin A, and no label that nobody could read',
  (term) => {
    expect(withoutUnwanted(term).filter).toEqual([
      'ingredient_filter NOT IN ["Vitamin_A","Vitamin_A_Derivative","Vitamin_A_Ester"] AND tag_eu_banned=false',
    ]);
  },
);
