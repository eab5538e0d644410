import { default_subsets } from './filters/defaultSubsets';
import { filterPresets } from './filters/filterPresets';
import { readSearchParams, type SearchParams } from './searchParams';
import { type SearchAudience, startOfSearch } from './searchStart';

const audience: SearchAudience = {
  skinType: 'oily',
  skinConcerns: ['concern_pores'],
  countryCode: 'ES',
  isPregnant: false,
  isTeenager: false,
  isBelow15: false,
  exclusionWords: ['Mini'],
};
const start = (params: SearchParams, changes: Partial<SearchAudience> = {}, brands?: string[]) =>
  startOfSearch(params, { ...audience, ...changes }, brands);

it("looks through a brand's whole range for the user's skin", () => {
  const params: SearchParams = { query: 'Anua', fromSearchbar: true, disable: ['skinType', 'sub_group'] };
  expect(start(params)).toMatchObject({
    filters: {
      brand: ['Anua'],
      searchTerm: '',
      regions: [],
      sub_group: [],
      skinType: [],
      skinConcerns: [],
      number_of_shares: [],
      name_tokens: ['Mini'],
    },
    sortBy: { sort: ['oily:desc'] },
  });
  expect(start(params, { skinType: null }).sortBy).toEqual({ sort: ['efficiency:desc'] });
});

it('starts a free search among popular brands with the profile, cheaper products first', () => {
  expect(start({ autoFocus: true, addPopularBrands: true }, {}, ['A', 'B'])).toMatchObject({
    filters: {
      brand: ['A', 'B'],
      number_of_shares: [5],
      sub_group: default_subsets,
      skinType: ['oily'],
      skinConcerns: ['concern_pores'],
      regions: [],
    },
    sortBy: {
      sort: [
        'oily:desc',
        'concern_pores:desc',
        'price_euro_affiliates:asc',
        'efficiency:desc',
        'base_score:desc',
      ],
    },
  });
});

it('lists no other brands where an origin has none', () => {
  expect(start({ brandFilter: 'korean' }, {}, ['Anua']).filters.brand).toEqual(['Anua']);
  expect(start({ brandFilter: 'korean' }, {}, []).filters.brand).toEqual(['']);
});

it('takes from a collection what it is about, and from the user the rest', () => {
  expect(start(filterPresets.new_arrivals.params ?? {}, { isTeenager: true })).toMatchObject({
    filters: { skinType: [], skinConcerns: [], sub_group: [], regions: [], name_tokens: [] },
    sortBy: { sort: ['createdAt:desc'] },
  });
  const dry = start(filterPresets.very_dry_skin.params ?? {});
  expect(dry.filters).toMatchObject({ skinType: ['oily'], targetConcerns: ['concern_very_dry_skin'] });
  expect(dry.filters.number_of_shares).toEqual([]);
  expect(start(filterPresets.most_reviewed.params ?? {}).filters.number_of_reviews).toEqual([100]);
  expect(start(filterPresets.niacinamide_boost.params ?? {}).filters.searchTerm).toBe('Niacina');
});

it.each([
  [{ isTeenager: true, isBelow15: true }, 28],
  [{ isTeenager: true }, 18],
  [{}, 0],
])('leaves out the ingredient classes of the age %j', (changes, length) =>
  expect(start({}, changes).filters.exclude_ingredient_filter).toHaveLength(length),
);

it('offers the young a deodorant with zinc, of which its page says nothing either', () => {
  const { filters } = start({ filters: { sub_group: ['deodorant'] } }, { isTeenager: true, isBelow15: true });
  expect(filters.exclude_ingredient_filter).not.toContain('Zinc Gluconate');
  expect(filters.exclude_ingredient_filter).toContain('AHA');
});

it('leaves out what nobody pregnant should be offered, whatever else the route asks for', () => {
  const { filters, defaultFilters } = start(filterPresets.oily_skin_balance.params ?? {}, {
    isPregnant: true,
  });
  expect(filters.extras).toEqual(['tag_comedogenic', 'tag_pregnant']);
  expect(defaultFilters?.extras).toEqual(['tag_pregnant']);
});

it('leaves out what burns on such skin, and its perfume', () => {
  const { filters, defaultFilters } = start({}, { skinConcerns: ['concern_eczema'] });
  for (const one of [filters, defaultFilters]) {
    expect(one?.exclude_ingredient_filter).toEqual(expect.arrayContaining(['BHA', 'Vitamin_A']));
    expect(one?.extras).toEqual(['tag_fragrance']);
  }
});

it('leaves out what the user avoids, but for the range of a brand', () => {
  const avoiding = { lifestyleChoices: ['tag_fragrance', 'tag_vegan'], blacklisted: ['Niacinamide'] };
  const wanted = { extras: ['tag_fragrance'], exclude_ingredients: ['Niacinamide'], blacklisted: true };
  const search = start({}, avoiding);
  expect([search.filters, search.defaultFilters]).toMatchObject([wanted, wanted]);
  const { filters } = start({ query: 'Anua', fromSearchbar: true }, avoiding);
  expect(filters).toMatchObject({ extras: [] });
  expect(filters.exclude_ingredients ?? []).toEqual([]);
});

it.each([
  ['skin that reacts', { skinConcerns: ['concern_sensitive_skin'] }, undefined],
  ['somebody pregnant', { isPregnant: true }, undefined],
  ['who avoids something else', { blacklisted: ['Alcohol Denat.'] }, undefined],
  ['who avoids what the search is about', { blacklisted: ['Niacinamide'] }, 0.5],
  ['somebody of 14', { isTeenager: true, isBelow15: true }, 0.5],
])('offers %s the mild only where little else is left', (_, changes, threshold) => {
  expect(start(filterPresets.pore_minimizers.params!, changes).targetThreshold).toBe(threshold);
});

it('lets the later of categories and sub-groups hold', () => {
  const groups = (filters: SearchParams['filters']) => start({ filters }).filters.sub_group;
  expect(groups({ categories: ['toner', 'unknown', 'exfoliator'] })).toEqual([
    'toner',
    'scrub',
    'peeling exfoliator',
  ]);
  expect(groups({ sub_group: ['serum'], categories: ['toner'] })).toEqual(['toner']);
  expect(groups({ categories: ['toner'], sub_group: ['serum'] })).toEqual(['serum']);
});

it("uses the user's country only when the route doesn't leave regions out", () => {
  expect(start({ disable: [] }).filters.regions).toEqual(['ES']);
  expect(start({ disable: [] }, { countryCode: null }).filters.regions).toEqual([]);
});

it('leaves out what a link or the assistant got wrong', () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const filters = {
    extras: 'tag_vegan',
    price: 5,
    sub_group: ['serum'],
    skinType: ['scaly'],
    base_products_only: 'true',
    nonsense: 1,
  };
  const params = readSearchParams({ filters, brandFilter: 'martian', query: 7, disable: 'regions' });
  expect(params.filters).toEqual({ sub_group: ['serum'], base_products_only: 'true' });
  expect([params.brandFilter, params.query, params.disable]).toEqual([undefined, undefined, undefined]);
  expect(readSearchParams({ sortBy: ['scaly:desc', 'dry:up', 'dry:desc'] }).sortBy).toEqual(['dry:desc']);
  expect(readSearchParams(undefined).filters).toBeUndefined();
  jest.restoreAllMocks();
});
