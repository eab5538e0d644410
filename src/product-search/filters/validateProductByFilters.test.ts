import { createCatalogue } from '../../../local-server/catalogue/createCatalogue';
import { createSearchIndexes } from '../../../local-server/search/searchIndexes';
import { generateMeiliQuery } from '../meiliQuery';
import { validateProductByFilters } from './validateProductByFilters';

beforeAll(() => void jest.spyOn(console, 'warn').mockImplementation());

const products = createCatalogue()['product-filters']!;
const index = createSearchIndexes()['product-filter'];
index.put(products);

describe('agrees with the search', () => {
  const oilyAcne = { skinType: ['oily'], targetConcerns: ['concern_mild_acne'] };
  it.each<[string, object]>([
    ['a step of a template', { ...oilyAcne, sub_group: ['serum', 'toner'], ingredient_filter: ['BHA'] }],
    ['concerns of one product group', { sub_group: ['serum'], skinConcerns: ['concern_redness'] }],
    ['concerns of all groups', { skinConcerns: ['concern_fine_lines'], duplicate: false }],
    [
      'a wanted class among the unwanted',
      { ingredient_filter: ['Vitamin C'], exclude_ingredient_filter: ['Vitamin C', 'AHA'] },
    ],
    ['unwanted classes', { exclude_ingredient_filter: ['Retinal/Retinol', 'AHA_highMW', 'Niacinamide'] }],
    ['basic products', { base_products_only: true }],
    ['shops of a region', { regions: ['DE'], stores: ['douglas', 'sephora', 'amazon'] }],
    ['a region', { regions: ['ES'] }],
    ['texture and name', { consistency: ['gel'], name_tokens: ['men', 'kids'] }],
    ['ingredients', { include_ingredients: ['Panthenol', 'Allantoin'], exclude_ingredients: ['Glycerin'] }],
    ['popular and cheap', { number_of_shares: [2], price: [1, 30] }],
    ['what is kind to animals and has no perfume', { extras: ['tag_cruelty_free', 'tag_fragrance'] }],
    ['a sun factor without perfume', { extras: ['tag_spf_50', 'tag_fragrance'] }],
  ])('on %s', (_, filters) => {
    const found = index.search({
      text: '',
      filter: generateMeiliQuery({ getFilters: filters, threshold: 0.7, targetThreshold: 0.7 })!,
      sort: [],
      offset: 0,
      limit: products.length,
    });
    const passed = products.filter(
      (product) => validateProductByFilters(product, filters, { threshold: 0.7, targetThreshold: 0.7 }).valid,
    );
    const ids = (list: readonly { id?: unknown }[]) => list.map(({ id }) => Number(id)).sort((a, b) => a - b);
    expect(passed.length).toBeGreaterThan(0);
    expect(passed.length).toBeLessThan(products.length);
    expect(ids(passed)).toEqual(ids(found.hits as { id?: unknown }[]));
  });
});

it('tells which fields a product misses, in the order of the reasons', () => {
  const gel = { sub_group: 'serum', oily: 0.69, ingredient_filter: ['Plant_based_BHA'], spf: null };
  const filters = { ingredient_filter: ['BHA'], sub_group: ['toner'], skinType: ['oily'], price: [0, 30] };
  const result = validateProductByFilters(gel, filters, { threshold: 0.7 });
  expect(Object.entries(result)).toEqual([
    ['skinType', false],
    ['sub_group', false],
    ['ingredient_filter', true],
    ['price', true],
    ['valid', false],
  ]);
});

it('has nothing to say of a record that asks for nothing, or of no product', () => {
  expect(validateProductByFilters({ id: 1 }, undefined)).toEqual({ valid: true });
  expect(validateProductByFilters({ id: 1 }, { sub_group: ['no such group'], price: [5] })).toEqual({
    valid: true,
  });
  expect(validateProductByFilters(null, {})).toEqual({ valid: false });
});
