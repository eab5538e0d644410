import { emptySearchFilters, type SearchFilters } from './searchFilters';
import { activeProperties, canMatch, sunscreenChoice, uvFilterView } from './sunscreenFilters';

const filters = [
  { name: 'Zinc Oxide', physical_or_chemical: 'mineral', uva: true, uvb: true },
  {
    name: 'Titanium Dioxide',
    synonym: 'CI 77891',
    physical_or_chemical: 'mineral',
    uvb: true,
    pregnant: true,
  },
  { name: 'Avobenzone', synonym: 'Parsol', physical_or_chemical: 'chemical', uva: true, health: true },
  { name: 'Octocrylene', physical_or_chemical: 'chemical', uvb: true, endocrine_disrupting: true },
].map(uvFilterView);

it.each([
  [['tag_spf_50'], [], [], ['tag_spf_50']],
  [
    ['mineral', 'pregnant'],
    ['Zinc Oxide'],
    ['Titanium Dioxide', 'Avobenzone', 'Octocrylene', 'CI 77891', 'Parsol'],
    [],
  ],
  [['chemical'], ['Avobenzone', 'Octocrylene', 'Parsol'], ['Zinc Oxide', 'Titanium Dioxide', 'CI 77891'], []],
  // With both types chosen, products with either are found, and none is excluded.
  [
    ['mineral', 'chemical', 'uva', 'tag_uv_filter'],
    ['Zinc Oxide', 'Avobenzone', 'Parsol'],
    [],
    ['tag_uv_filter'],
  ],
  [['uvb', 'endocrine_disrupting'], ['Zinc Oxide', 'Titanium Dioxide', 'CI 77891'], ['Octocrylene'], []],
])('%j asks for %j without %j, tagged %j', (chosen, include_ingredients, exclude_ingredients, extras) =>
  expect(sunscreenChoice(filters, chosen)).toEqual({ include_ingredients, exclude_ingredients, extras }),
);

it('knows a choice that nothing can meet, and one that needs no UV filter', () => {
  expect(canMatch(filters, ['chemical', 'endocrine_disrupting', 'health'])).toBe(false);
  expect(canMatch(filters, ['chemical', 'endocrine_disrupting'])).toBe(true);
  expect(canMatch([], ['mineral'])).toBe(false);
  expect(canMatch([], ['tag_spf_30'])).toBe(true);
});

it('shows a saved property as chosen only while the search follows it', () => {
  const active = (search: Partial<SearchFilters>) =>
    activeProperties(filters, ['mineral', 'uva', 'tag_spf_50'], { ...emptySearchFilters, ...search });
  expect(active({ extras: ['tag_spf_50'] })).toEqual(['tag_spf_50']);
  expect(active({ include_ingredients: ['Zinc Oxide'] })).toEqual(['mineral', 'uva']);
  // A collection can ask for other UV filters than the saved properties do.
  expect(active({ include_ingredients: ['Zinc Oxide', 'Octocrylene'] })).toEqual([]);
});
