import { t } from '@/language/t';

import { extractMatchedConcernsSingleProduct } from './concernMatch';
import { ingredientEffects } from '../ingredients/ingredientEffects';
import { type SpecialIngredient, specialIngredientsDict } from '../ingredients/ingredientUsage';
import { judgeProduct, type JudgingPerson, type ProductRecord } from './judgeProduct';
import { processLifestyleSatisfaction } from '../skin/lifestyleSatisfaction';
import { quickMatch } from './quickMatch';

const specialIngredients: SpecialIngredient[] = [
  {
    ingredient: 'Retinol',
    am_number: 3,
    am_comment: "Significantly increases the skin's sensitivity to the sun, avoid for AM routine",
    usage_frequency_per_week: 3,
    usage_frequency: 'Start with three evenings a week',
    expectation_time: { Stimulates_collagen: 12, Controls_melanin: 8 },
  },
  { ingredient: 'Ascorbic Acid', am_number: 3, expectation_time: { Antioxidant: 1, Controls_melanin: 12 } },
  { ingredient: 'Glycerin', usage_frequency_per_week: null, expectation_time: { general: 1 } },
];
const effectsOf = (ingredients?: readonly string[] | null) =>
  ingredientEffects(specialIngredientsDict(ingredients, specialIngredients));

const person: JudgingPerson = {
  skinType: 'dry',
  skinConcerns: ['concern_wrinkles', 'concern_dark_circles'],
  lifestyleChoices: ['tag_vegan', 'tag_parabens', 'tag_cruelty_free'],
  blacklisted: ['Parfum'],
};
const serum: ProductRecord = {
  id: 3,
  sub_group: 'serum',
  dry: 0.8,
  concern_sensitive_skin: 0.6,
  concern_wrinkles: 0.9,
  concern_dark_circles: 0.2,
  concern_mild_acne: 0,
  concern_eczema: null,
  tag_vegan: false,
  tag_cruelty_free: false,
  ingredients_normalized: ['Water', 'Retinol', 'Parfum', 'Ascorbic Acid'],
};

describe('special ingredients', () => {
  it('give the most telling facts that have a text, and the effects with the ingredients behind them', () => {
    expect(effectsOf(['Water', 'Ascorbic Acid', 'Retinol', 'Glycerin'])).toEqual({
      highestAmNumberData: [{ ingredient_name: 'Retinol', am_number: 3, am_comment: expect.any(String) }],
      lowestFrequencyData: [
        { ingredient_name: 'Retinol', usage_frequency: expect.any(String), usageFrequencyPerWeek: 3 },
      ],
      highestWaitingTimeData: [],
      expectationTime: {
        Retinol: { Stimulates_collagen: 12, Controls_melanin: 8 },
        'Ascorbic Acid': { Antioxidant: 1, Controls_melanin: 12 },
      },
      ingredientsGoals: { Stimulates_collagen: 1, Controls_melanin: 1, Antioxidant: 1 },
      goalToIngredients: {
        Stimulates_collagen: ['Retinol'],
        Controls_melanin: ['Retinol', 'Ascorbic Acid'],
        Antioxidant: ['Ascorbic Acid'],
      },
    });
  });

  it('leave out the oils that are a part of the perfume, but no retinol that stands behind it', () => {
    const lemon = 'Citrus Limon Peel Oil';
    const strongest = (names: readonly string[]) =>
      specialIngredientsDict(names, [...specialIngredients, { ingredient: lemon, am_number: 3 }]).am_number;
    expect(strongest(['Water', lemon, 'Fragrance'])).toMatchObject([{ ingredient_name: lemon }]);
    expect(strongest(['Water', 'Fragrance', 'Retinol', lemon])).toMatchObject([
      { ingredient_name: 'Retinol' },
    ]);
  });

  it('say nothing before their list has arrived, or without ingredients', () => {
    const nothing = { highestAmNumberData: [], expectationTime: {}, ingredientsGoals: {} };
    expect(ingredientEffects(specialIngredientsDict(['Retinol'], undefined))).toMatchObject(nothing);
    expect(effectsOf(undefined)).toMatchObject(nothing);
  });
});

describe('concern matches', () => {
  const match = (product: ProductRecord, userSkinType?: string) =>
    extractMatchedConcernsSingleProduct({ product, userSkinConcerns: person.skinConcerns, userSkinType });

  it('sort the concerns by the thresholds of the group; what is unknown counts against the product', () => {
    const { overall, userMatch } = match(serum);
    expect(overall.positive_match).toEqual(['concern_sensitive_skin', 'concern_wrinkles']);
    expect(overall.neutral_match).toEqual(['concern_dark_circles']);
    expect(overall.negative_match).toEqual(
      expect.arrayContaining(['concern_mild_acne', 'concern_eczema', 'concern_pores']),
    );
    expect(userMatch).toEqual({
      positive_match: ['concern_wrinkles'],
      neutral_match: ['concern_dark_circles'],
      negative_match: [],
    });
  });

  it('count as served only above 0, and only where the product suits the given skin type', () => {
    const idle = { sub_group: 'serum', concern_wrinkles: 0 };
    expect(match(idle).userMatch.neutral_match).toEqual(['concern_wrinkles']);
    const oil = { sub_group: 'face oil', oily: 0.1, concern_wrinkles: 0.9 };
    expect(match(oil).userMatch.positive_match).toEqual(['concern_wrinkles']);
    expect(match(oil, 'oily').userMatch.neutral_match).toEqual(['concern_wrinkles']);
  });

  it('leave out what a group is not judged on', () => {
    const cleanser = match({ ...serum, sub_group: 'gel cleanser' });
    expect(cleanser.exclusion_concerns).toContain('concern_dark_circles');
    expect(Object.values(cleanser.userMatch).flat()).toEqual([]);
    for (const product of [{ ...serum, sub_group: 'shampoo' }, { ...serum, sub_group: '' }, {}]) {
      expect([...Object.values(match(product).overall), match(product).exclusion_concerns].flat()).toEqual(
        [],
      );
    }
  });
});

it.each([
  [undefined, ['tag_vegan'], [], []],
  [{}, null, [], []],
  [
    { tag_vegan: false, tag_parabens: true },
    ['tag_vegan', 'tag_parabens', 'tag_peg'],
    ['tag_vegan'],
    ['tag_parabens', 'tag_peg'],
  ],
  [{ tag_cruelty_free: true }, ['tag_cruelty_free'], ['tag_cruelty_free'], []],
  [{ tag_cruelty_free: false }, ['tag_cruelty_free'], [], []],
])('holds the tags %j against the choices %j', (tags, choices, positive, negative) => {
  expect(processLifestyleSatisfaction(tags, choices)).toEqual({ positive, negative });
});

describe('quickMatch', () => {
  it('tells concerns, goals and score at a glance', () => {
    expect(quickMatch(serum, person, effectsOf)).toMatchObject({
      skinConcernsMatch: { positive_match: ['concern_wrinkles'] },
      routineGoals: {
        must_have_goals_satisfaction: ['Stimulates_collagen'],
        nice_to_have_goals_satisfaction: ['Antioxidant'],
      },
      overallScore: { score: expect.any(Number) },
    });
  });

  it('judges nothing without a category, and has an empty answer without a product', () => {
    expect(quickMatch({ ...serum, sub_group: undefined }, person, effectsOf)).toMatchObject({
      skinConcernsMatch: { positive_match: [], negative_match: [], neutral_match: [] },
      overallScore: null,
    });
    for (const nothing of [null, {}]) {
      expect(quickMatch(nothing, person, effectsOf)).toMatchObject({
        routineGoals: { must_have_goals_satisfaction: 0, nice_to_have_goals_satisfaction: 0 },
        specialIngredientsData: { expectationTime: null },
      });
    }
  });
});

describe('judgeProduct', () => {
  const judge = (product: ProductRecord | null, source = 'db') =>
    judgeProduct({ product, source, strapi_id: 3 }, person, effectsOf, t);

  it('gathers all that one person should know of a product', () => {
    const processed = judge(serum);
    expect(processed).toMatchObject({
      product: serum,
      strapi_id: 3,
      source: 'db',
      overallScore: { bullets: ['match_skinType', ['highlyPosFor_', { concern: 'wrinkles' }]] },
      derived: {
        lifestyleSatisfaction: { positive: ['tag_vegan'], negative: ['tag_parabens'] },
        routineGoals: { must_have_goals_satisfaction: ['Stimulates_collagen'] },
        savedIngredients: { blacklistedIngredients: ['Parfum'], whitelistedIngredients: [] },
        usageGuideData: { timeOfDay: { morning: false }, results: { maxTimeInWeeks: 12 } },
      },
    });
    expect(processed).not.toHaveProperty('scoreExplanations');
  });

  it('explains a scan at once, for no server record will follow', () => {
    const scan: ProductRecord = {
      ...serum,
      isScan: true,
      ingredient_qualities: [0, 3, -3, -2],
      tag_vegan_ingredients: [2],
      lvl_fragrance: 1,
      personal_score: { baseIngredients: { efficiency: { positive: [['Sg', [1], 'Retinoid']] } } },
    };
    expect(judge(scan)).toMatchObject({
      scoreExplanations: {
        base: { efficiency: { positive: [{ ingredients: ['Retinol'], positive: true }], negative: [] } },
        lifestyleLists: { tag_vegan_ingredients: ['Parfum'] },
        routineGoals: { Stimulates_collagen: ['Retinol'] },
      },
      productDetails: {
        lvl_fragrance: 1,
        qualities: { positive_count: 1, negative_percent: 25, questionable_count: 1 },
      },
    });
    expect(judge(serum, 'scan')?.productDetails?.qualities.neutral_percent).toBe(0);
  });

  it('has no answer without a product, and no score where there is nothing to judge', () => {
    expect([judge(null), judge({})]).toEqual([null, null]);
    expect(judge({ id: 1, sub_group: '', name: 'New' })).toMatchObject({
      overallScore: null,
      derived: { savedIngredients: {}, usageGuideData: { routine: { currentCategory: '' } } },
    });
  });
});
