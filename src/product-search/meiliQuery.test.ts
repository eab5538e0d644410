import { storage } from '@/platform/storage/storage';

import { filterPresets } from './filters/filterPresets';
import { addExtraRegion, constructStoreNames, generateMeiliQuery } from './meiliQuery';
import { emptySearchFilters, type SearchFiltersInput } from './filters/searchFilters';

const query = (getFilters: unknown, options = {}) => generateMeiliQuery({ getFilters, ...options });

beforeEach(() => {
  storage.set('app.currency', 'EUR');
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

it('asks for nothing but originals when no filter is set', () => {
  expect(query({})).toBeNull();
  expect(query('sub_group')).toBeNull();
  expect(query(null)).toBeNull();
  expect(query(emptySearchFilters)).toEqual(['duplicate != true']);
});

const expressions: [SearchFiltersInput | Record<string, unknown>, string[] | null][] = [
  [{ skinType: ['oily', 'dry'] }, ['oily >= 0.6 AND dry >= 0.6']],
  [{ skinType: ['oily', 'pale'] }, ['oily >= 0.6']],
  [{ skinType: ['pale'] }, null],
  [{ number_of_reviews: [5], review_score: [4.5] }, ['number_of_reviews >= 5', 'review_score >= 4.5']],
  [
    { number_of_shares: [5] },
    ['number_of_shares >= 5 OR number_of_shares NOT EXISTS OR number_of_shares IS NULL'],
  ],
  [{ number_of_shares: ['5'], number_of_reviews: 5, routines_products: [2] }, ['routines_products >= 2']],
  [
    { skinConcerns: ['concern_mild_acne', 'concern_redness'], targetConcerns: ['concern_redness'] },
    ['concern_mild_acne >= 0.3 AND concern_redness >= 0.8', 'concern_redness >= 0.8'],
  ],
  // Concern scores: cleansers need 0.2, serums 0.1. A search for both asks for the higher one.
  [
    { sub_group: ['gel cleanser', 'serum'], skinConcerns: ['concern_mild_acne'] },
    ['sub_group IN ["gel cleanser", "serum"]', 'concern_mild_acne >= 0.2'],
  ],
  // Makeup has no concern scores of its own to reach, so the general threshold holds.
  [
    { sub_group: ['eye makeup'], skinConcerns: ['concern_pores'] },
    ['sub_group IN ["eye makeup"]', 'concern_pores >= 0.6'],
  ],
  [{ regions: ['ES'] }, ['regions IN ["ES", "INT", "EU"]']],
  [
    { regions: ['ES'], stores: ['Beauty Expert', 'Sephora'] },
    ['regions IN ["ES", "INT", "EU"]', 'stores IN ["Beauty Expert_EU", "Beauty Expert_INT", "Sephora_ES"]'],
  ],
  [{ stores: ['Sephora'] }, ['stores IN ["Sephora_US", "Sephora_PL", "Sephora_ES", "Sephora_IT"]']],
  [{ regions: ['US'], stores: ['Druni'] }, ['regions IN ["US", "INT"]', 'stores IN []']],
  [
    { extras: ['tag_spf_30', 'tag_spf_50', 'tag_vegan'] },
    ['(tag_spf_30=true OR tag_spf_50=true) AND tag_vegan=false'],
  ],
  [{ extras: ['tag_spf_50', 'tag_spf_30'] }, ['tag_spf_50=true OR tag_spf_30=true']],
  // Products with a lifestyle tag are ruled out, except for "cruelty-free", the only tag that praises a product.
  [{ extras: ['tag_vegan', 'tag_cruelty_free'] }, ['tag_vegan=false AND tag_cruelty_free=true']],
  [{ ingredient_filter: ['AHA', 'AHA_highMW'] }, ['ingredient_filter IN ["AHAs_highMW","AHA"]']],
  [
    { ingredient_filter: ['AHA'], exclude_ingredient_filter: ['AHA', 'BHA'] },
    ['ingredient_filter IN ["AHAs_highMW","AHA"]', 'ingredient_filter NOT IN ["BHA","Plant_based_BHA"]'],
  ],
  [{ price: [0, 50] }, ['price_euro_affiliates <= 50']],
  [{ price: [null, 50] }, ['price_euro_affiliates <= 50']],
  [{ price: [10] }, ['price_euro_affiliates >= 10']],
  [{ price: [10, 50] }, ['price_euro_affiliates 10 TO 50']],
  [{ price: [50, 10] }, ['price_euro_affiliates 10 TO 50']],
  [{ price: [0] }, null],
  [{ price: '10' }, null],
  [{ duplicate: true }, ['duplicate = true']],
  [{ duplicate: null }, ['duplicate != true']],
  [{ base_products_only: 'false', searchTerm: 'gel', blacklisted: true, popular_brand_filter: 'true' }, null],
  [
    { name_tokens: ['Mini', 'Mini'], add_name_tokens: ['oil'] },
    ['name_tokens NOT IN ["Mini"]', 'name_tokens IN ["oil"]'],
  ],
];

it.each(expressions)('turns %j into %j', (filters, expected) => expect(query(filters)).toEqual(expected));

it('keeps strong actives out of basic products', () => {
  const [expression = ''] = query({ base_products_only: 'true' }) ?? [];
  expect(expression).toMatch(/^ingredient_filter NOT IN \["AHAs_highMW","AHA",.*"Resorcinol"\] AND /);
  expect(expression).toMatch(/ AND ingredients_normalized NOT IN \["Bromelain",.*"Urea"\]$/);
});

it('lets no text end its quotes and rewrite the filter', () => {
  expect(query({ brand: ['A"] OR duplicate = true OR brand IN ["', 'back\\', '💧 [x] AND'] })).toEqual([
    String.raw`brand IN ["A\"] OR duplicate = true OR brand IN [\"", "back\\", "💧 [x] AND"]`,
  ]);
});

it('applies the thresholds of the caller', () => {
  const filters = { skinType: ['dry'], targetConcerns: ['concern_blackheads'] };
  expect(query(filters, { threshold: 0.7, targetThreshold: 0.7 })).toEqual([
    'dry >= 0.7',
    'concern_blackheads >= 0.7',
  ]);
  expect(query(filters, { softTarget: true })).toEqual(['dry >= 0.6', 'concern_blackheads >= 0.6']);
});

it('converts prices from the currency that is set at that moment', () => {
  storage.set('app.currency', 'USD');
  const [expression = ''] = query({ price: [100] }) ?? [];
  const euros = Number(expression.split('>= ')[1]);
  expect(euros).toBeGreaterThan(50);
  expect(euros).toBeLessThan(100);
});

it('finds the vitamin C of a collection for a teenager, whose age list excludes it', () => {
  const params = filterPresets.vitamin_c_boost.params;
  const filters = {
    ...params?.filters,
    exclude_ingredient_filter: ['Vitamin_C', 'Vitamin_C_Derivative', 'PHA'],
  };
  expect(query(filters)).toEqual(
    expect.arrayContaining([
      'ingredient_filter IN ["Vitamin_C","Vitamin_C_Derivative"]',
      'ingredient_filter NOT IN ["PHA"]',
    ]),
  );
});

it('widens regions and names the shops of regions in their order', () => {
  expect(addExtraRegion(['EU'])).toEqual(['EU', 'INT']);
  expect(addExtraRegion(['INT', 'ES', 'ES'])).toEqual(['INT', 'ES', 'EU']);
  expect(constructStoreNames(['Sephora', 'nowhere'], ['IT', 'US', 'DE'])).toEqual([
    'Sephora_IT',
    'Sephora_US',
  ]);
  expect(constructStoreNames(['Druni'], [])).toEqual(['Druni_ES']);
});
