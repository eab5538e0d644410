import { storage } from '@/platform/storage/storage';
import { forgetAccount } from '@/server-access/accountScope';

import { createDefaultSort } from './defaultSort';
import { filterPresets } from './filters/filterPresets';
import { initialStateFilter, searchbarStore } from './searchbarStore';
import { countSelectedFilters, emptySearchFilters } from './filters/searchFilters';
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
const store = () => searchbarStore.getState();

beforeEach(() => {
  storage.set('app.currency', 'EUR');
  searchbarStore.setState(initialStateFilter);
});

describe('createDefaultSort', () => {
  const tail = ['efficiency:desc', 'base_score:desc'];
  it.each([
    [undefined, false],
    [[0, 50], false],
    [[10, 200], false],
    [[10, 50], true],
    [[10], true],
    [[], true],
  ])('with the price %j puts cheaper products first: %s', (price, cheaperFirst) =>
    expect(createDefaultSort('oily', ['concern_pores'], price).sort).toEqual([
      'oily:desc',
      'concern_pores:desc',
      ...(cheaperFirst ? ['price_euro_affiliates:asc'] : []),
      ...tail,
    ]),
  );
  it('puts popularity before the given end', () =>
    expect(createDefaultSort(undefined, [], null, true, ['createdAt:desc']).sort).toEqual([
      'number_of_reviews:desc',
      'number_of_shares:desc',
      'createdAt:desc',
    ]));
});

describe('typing', () => {
  it('drops every filter with the first letter, and again after a later filter', () => {
    store().initializeNewSearch(
      startOfSearch(filterPresets.pore_minimizers.params ?? {}, audience, undefined),
    );
    expect(store().meiliFilters).toContain('concern_pores >= 0.8');
    store().setQueryTerm('g');
    expect(store()).toMatchObject({
      meiliFilters: null,
      filters: { ...emptySearchFilters, searchTerm: 'g' },
    });
    store().setValues({ consistency: ['gel'] });
    store().setQueryTerm('ge');
    expect(store()).toMatchObject({
      meiliFilters: null,
      filters: { ...emptySearchFilters, searchTerm: 'ge' },
    });
  });

  it.each([
    ['g', { sub_group: ['serum'], number_of_shares: [5] }],
    ['ge', { sub_group: [], number_of_shares: [] }],
  ])('keeps the term %j when the profile is matched again', (term, expected) => {
    const defaultFilters = { sub_group: ['serum'], number_of_shares: [5], skinType: ['dry'] };
    store().initializeNewSearch({ filters: {}, defaultFilters });
    store().setQueryTerm(term);
    store().restoreFilters();
    expect(store().filters).toMatchObject({ ...expected, searchTerm: term, skinType: ['dry'] });
    expect(store().sortBy?.sort[0]).toBe('dry:desc');
  });
});

it('wakes no reader when the same search is opened again', () => {
  const search = startOfSearch({ addPopularBrands: true }, audience, ['Brand']);
  store().initializeNewSearch(search);
  const { filters, meiliFilters, sortBy, defaultFilters } = store();
  store().initializeNewSearch(startOfSearch({ addPopularBrands: true }, audience, ['Brand']));
  expect(store().filters).toBe(filters);
  expect(store().meiliFilters).toBe(meiliFilters);
  expect(store().sortBy).toBe(sortBy);
  expect(store().defaultFilters).toBe(defaultFilters);
});

it('clears filters, term and sunscreen choices together, and goes back to the defaults', () => {
  store().initializeNewSearch({ filters: { stores: ['Sephora'] }, defaultFilters: { skinType: ['dry'] } });
  store().setSunscreenProperties(['uva']);
  store().setProductIds([1, 2]);
  store().setProductIds([]);
  store().setProductIds([2]);
  expect(store().product_ids).toEqual([1, 2, 2]);
  store().resetFilters();
  expect(store()).toMatchObject({ meiliFilters: null, product_ids: [], sunscreenProperties: [], init: true });
  expect(store().filters).toEqual(emptySearchFilters);
  store().resetToDefault();
  expect(store().meiliFilters).toEqual(['duplicate != true', 'dry >= 0.6']);
});

it('switches the sort and, unless told otherwise, leaves the filters', () => {
  store().initializeNewSearch({
    filters: { stores: ['Druni'] },
    defaultFilters: { skinType: ['dry'], name_tokens: ['Mini'] },
  });
  store().setSortBy('new', undefined, true);
  expect(store()).toMatchObject({ sortBy: { sort: ['createdAt:desc'] }, meiliFilters: expect.any(Array) });
  store().setSortBy('popular');
  expect(store()).toMatchObject({
    sortBy: { sort: ['number_of_reviews:desc', 'number_of_shares:desc'] },
    meiliFilters: null,
  });
  store().setSortBy('matches');
  expect(store().meiliFilters).toEqual(['name_tokens NOT IN ["Mini"]']);
  expect(store().sortBy?.sort[0]).toBe('dry:desc');
  store().setSortBy('freeForm', ['oily:asc']);
  expect(store().sortBy).toEqual({ sort: ['oily:asc'] });
});

it('counts a field once, and only those that the user chooses', () => {
  const counted = {
    stores: ['Druni', 'Sephora'],
    extras: ['tag_spf_50'],
    price: [5],
    sub_categories: 'actives',
  };
  const uncounted = {
    searchTerm: 'gel',
    brand: ['A'],
    name_tokens: ['Mini'],
    blacklisted: true,
    review_score: [4],
  };
  expect(countSelectedFilters({ ...emptySearchFilters, ...counted, ...uncounted })).toBe(4);
  expect(countSelectedFilters({ ...emptySearchFilters, price: undefined })).toBe(0);
});

it('tells the next account nothing of a search', () => {
  store().initializeNewSearch({ filters: { extras: ['tag_pregnant'] } });
  store().setProductIds([5]);
  forgetAccount();
  expect(store()).toMatchObject({ meiliFilters: null, filters: emptySearchFilters, product_ids: [] });
});
