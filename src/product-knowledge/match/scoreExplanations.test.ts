import { t } from '@/language/t';

import { explainScores, getScoreExplanation } from './scoreExplanations';

const antioxidant = t('scoreExplanations.Sg.Antioxidant');
const antioxidants = t('scoreExplanations.Pl.Antioxidant');

it.each([
  [['Sg', ['Tocopherol'], 'Antioxidant'], `Tocopherol${antioxidant}`],
  [['Pl', ['Tocopherol', 'Retinol', 'Ferulic Acid'], 'Antioxidant'], `3 ingredients${antioxidants}`],
  [['Sg', ['Water'], 'Antioxidant'], antioxidant],
  [['Sg', [], 'Antioxidant'], antioxidant],
  [['Sg', ['Tocopherol'], 'unheard_of'], ''],
] as const)('words %j', (reason, sentence) => {
  expect(getScoreExplanation(reason, t)).toBe(sentence);
});

it('explains each score, and lists what the user cares about', () => {
  const product = {
    ingredients_normalized: ['Water', 'Parfum', 'Tocopherol'],
    tag_fragrance_ingredients: [1],
    tag_vegan_ingredients: null,
    personal_score: {
      skinConcernsIngredients: {
        concern_wrinkles: { positive: [['Sg', [2, 9], 'Antioxidant']] as ['Sg', number[], string][] },
      },
    },
  };
  const saved = { blacklisted: ['Tocopherol', 'Parfum', 'Alcohol'], whitelisted: null };
  expect(explainScores(product, saved, t)).toEqual({
    base: {},
    skinType: {},
    skinConcerns: {
      concern_wrinkles: {
        positive: [{ score: `Tocopherol${antioxidant}`, ingredients: ['Tocopherol'], positive: true }],
        negative: [],
      },
    },
    ingredientLists: { blacklisted_ingredients: ['Parfum', 'Tocopherol'], whitelisted_ingredients: [] },
    lifestyleLists: { tag_fragrance_ingredients: ['Parfum'], tag_vegan_ingredients: [] },
  });
  expect(explainScores({}, {}, t)).toMatchObject({
    base: null,
    skinConcerns: null,
    skinType: null,
    lifestyleLists: {},
  });
});
