import type { ProductScores } from '../catalogueProduct';
import { matchScore } from './matchScore';
import type { SkinProfile } from '../skin/skinModel';

const moisturizer = (scores: object): ProductScores => ({
  sub_group: 'day cream',
  concern_sensitive_skin: 0.9,
  ...scores,
});
const oily = (...skinConcerns: string[]): SkinProfile => ({ skinType: 'oily', skinConcerns });

describe('matchScore', () => {
  const cases: [name: string, product: ProductScores, profile: SkinProfile, expected: object][] = [
    [
      'the skin type alone',
      moisturizer({ normal: 0.8 }),
      {},
      { score: 80, emoji: '😊', color: 'green', new_color: '$backgroundSuccessHeavy' },
    ],
    [
      'the two best served concerns lift it, compressed below 100',
      moisturizer({
        oily: 0.95,
        concern_mild_acne: 0.92,
        concern_pores: 0.75,
        concern_wrinkles: 0.5,
        concern_dullness: 0.3,
      }),
      oily('concern_dullness', 'concern_wrinkles', 'concern_pores', 'concern_mild_acne'),
      { score: 98, emoji: '🤩' },
    ],
    [
      'a grave deficit costs most and rules bonuses out',
      moisturizer({ oily: 0.8, concern_mild_acne: 0.1, concern_pores: 0.95 }),
      oily('concern_mild_acne'),
      { score: 68, text: 'lvl3', color: 'green' },
    ],
    [
      'a mild deficit',
      moisturizer({ oily: 0.8, concern_mild_acne: 0.2 }),
      oily('concern_mild_acne'),
      { score: 73 },
    ],
    [
      'the low threshold itself is no deficit',
      moisturizer({ oily: 0.8, concern_mild_acne: 0.3 }),
      oily('concern_mild_acne'),
      { score: 78 },
    ],
    [
      'a null score counts as 0',
      moisturizer({ oily: 0.8, concern_mild_acne: null }),
      oily('concern_mild_acne'),
      { score: 68 },
    ],
    ['an absent score takes no part', moisturizer({ oily: 0.8 }), oily('concern_mild_acne'), { score: 78 }],
    [
      'a text is no score',
      moisturizer({ oily: 0.8, concern_mild_acne: '0.1' }),
      oily('concern_mild_acne'),
      { score: 78 },
    ],
    ['a poor skin type match', moisturizer({ dry: 0.45 }), { skinType: 'dry' }, { score: 45, text: 'lvl2' }],
    [
      'sensitive skin weighs in and is never a deficit',
      moisturizer({ dry: 0.7, concern_sensitive_skin: 0.2 }),
      { skinType: 'dry', skinConcerns: ['concern_sensitive_skin'] },
      { score: 60, emoji: '💁‍♀️' },
    ],
    [
      'a cleanser is not judged on wrinkles or scars',
      {
        sub_group: 'gel cleanser',
        oily: 0.8,
        concern_sensitive_skin: 1,
        concern_wrinkles: 0.95,
        concern_acne_scars: 0,
      },
      oily('concern_wrinkles', 'concern_acne_scars'),
      { score: 77 },
    ],
    [
      'never below 0',
      moisturizer({ oily: 0, concern_mild_acne: 0, concern_inflamed_acne: 0, concern_blackheads: 0 }),
      oily('concern_mild_acne', 'concern_inflamed_acne', 'concern_blackheads'),
      { score: 0, text: 'lvl0', emoji: '🚫', color: 'red', new_color: '$backgroundDangerHeavy' },
    ],
    [
      'never 100',
      moisturizer({ oily: 1, concern_mild_acne: 1, concern_pores: 1 }),
      oily('concern_mild_acne', 'concern_pores'),
      { score: 99 },
    ],
  ];
  it.each(cases)('%s', (_, product, profile, expected) => {
    expect(matchScore(product, profile)).toMatchObject(expected);
  });

  it('tells the level only when asked to explain, or when the product is ruled out', () => {
    expect(matchScore(moisturizer({ normal: 0.8 }), {})).not.toHaveProperty('text');
    expect(matchScore(moisturizer({ normal: 0.8 }), {}, String)).toHaveProperty('text', 'lvl4');
  });

  it.each([
    ['nothing', undefined],
    ['a shampoo', { sub_group: 'shampoo', normal: 0.9, concern_sensitive_skin: 0.9 }],
    ['the empty sub-group', { sub_group: '', normal: 0.9, concern_sensitive_skin: 0.9 }],
    ['a product without a score for the skin type', moisturizer({ dry: 0.9 })],
    ['a product whose score is a text', moisturizer({ normal: '0.9' })],
    [
      'a product that the server has not scored',
      moisturizer({ normal: null, oily: null, dry: null, combination: null }),
    ],
  ])('has no score for %s', (_, product) => {
    expect(matchScore(product as ProductScores, {})).toBeNull();
  });

  it('has no score for a skin type it does not know', () => {
    expect(matchScore(moisturizer({ normal: 0.9 }), { skinType: 'reptile' })).toBeNull();
  });

  it('explains itself: skin type, sensitivity, then cons and pros by weight', () => {
    const product = moisturizer({
      oily: 0.9,
      concern_sensitive_skin: 0.4,
      concern_blackheads: 0.2,
      concern_mild_acne: 0.2,
      concern_pores: 0.95,
      concern_wrinkles: 0.75,
    });
    const profile = oily(
      'concern_sensitive_skin',
      'concern_wrinkles',
      'concern_pores',
      'concern_mild_acne',
      'concern_blackheads',
    );
    const name = (key: string) => key.replace('concern_', '');
    expect(matchScore(product, profile, name)?.bullets).toEqual([
      'match_skinType',
      'neg_sensitive',
      ['highlyNegFor_', { concern: 'blackheads' }],
      ['negFor_', { concern: 'mild_acne' }],
    ]);
    expect(matchScore({ ...product, concern_blackheads: 0.95 }, profile, name)?.bullets).toEqual([
      'match_skinType',
      'neg_sensitive',
      ['negFor_', { concern: 'mild_acne' }],
      ['highlyPosFor_', { concern: 'blackheads' }],
      ['highlyPosFor_', { concern: 'pores' }],
    ]);
  });
});
