import { ownCountryFirst, regionMark } from './offers';

test("offers of the user's country come first, the others as the server sorted them", () => {
  const offers = ['INT', 'DE', 'EU', 'US', 'DE'].map((region, place) => ({ region, price: place }));
  const order = (country?: string | null) => ownCountryFirst(offers, country).map(({ price }) => price);
  expect(order('DE')).toEqual([1, 4, 0, 2, 3]);
  expect(order('FR')).toEqual([0, 1, 2, 3, 4]);
  expect(order(null)).toEqual([0, 1, 2, 3, 4]);
});

test('a region is told by a flag or a globe', () => {
  expect(['INT', 'EU', 'DE', 'worldwide', null].map(regionMark)).toEqual(['🌐', '🇪🇺', '🇩🇪', '', '']);
});
