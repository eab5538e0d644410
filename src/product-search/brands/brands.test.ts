import { brandFilterExpression } from './brandFilters';
import { brandPageState, readBrand } from './brandPage';
import { selectRelevantFeaturedBrands } from './selectRelevantFeaturedBrands';

test('filters that are on hold together; none restricts nothing', () => {
  expect(brandFilterExpression({ japanese: true, korean: true, verified: false })).toBe(
    'country_code IN ["KR"] AND country_code IN ["JP"]',
  );
  expect(brandFilterExpression({ crueltyFree: true })).toBe('cruelty_free = "yes"');
  expect(brandFilterExpression({ korean: false })).toBe('');
});

test('a brand page shows what the brand says of itself, else what the catalogue knows', () => {
  const item = { brand: 'Mira', products: 4, country: 'Spain', country_code: 'ES', producer: 'Sol' };
  const own = { id: 1, country: 'France', country_code: 'FR', producer: '', url: 'https://mira.example' };
  const profile = { id: 1, brand: 'Mira', tagline: 'Calm.' };
  expect(brandPageState(item, { ...profile, db_brand: own })).toMatchObject({
    isVerified: true,
    origin: 'France 🇫🇷',
    producer: null,
    count: 4,
    url: own.url,
    tagline: 'Calm.',
  });
  for (const unverified of [null, profile]) {
    expect(brandPageState(item, unverified)).toMatchObject({
      isVerified: false,
      origin: 'Spain 🇪🇸',
      producer: 'Sol',
      count: 4,
      tagline: null,
    });
  }
  expect(brandPageState({ country: 'Spain', products: 0 })).toMatchObject({ origin: 'Spain', count: null });
});

test('a brand from a link keeps what a page can show', () => {
  expect(readBrand('Mira')).toBeNull();
  const given = {
    brand: 'Mira',
    country: 5,
    products: '9',
    cruelty_free_certificates: 'PETA',
    logo_link: null,
  };
  expect(readBrand(given)).toEqual({ brand: 'Mira' });
});

test('brands are drawn as often as they weigh, and no more', () => {
  const brands = [
    { brand: 'heavy', weight: 2.9 },
    { brand: 'light', weight: 0.5 },
    { brand: 'one', weight: 1 },
  ];
  const names = selectRelevantFeaturedBrands(brands).map(({ brand }) => brand);
  expect(names.sort()).toEqual(['heavy', 'heavy', 'one']);
  expect(selectRelevantFeaturedBrands(brands, 2)).toHaveLength(2);
  expect(selectRelevantFeaturedBrands(undefined)).toEqual([]);
});
