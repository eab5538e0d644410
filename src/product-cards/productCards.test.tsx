import { QueryClientProvider } from '@tanstack/react-query';
import { act, cleanup, render } from '@testing-library/react';
import type { ReactElement } from 'react';

import { userDetails } from '@/account/userDetails';
import { loadUIAssets } from '@/assets/loadUIAssets';
import { t } from '@/language/t';
import { storage } from '@/platform/storage/storage';
import { savedProductsKey } from '@/saved-products/savedCache';
import { queryClient } from '@/server-access/queryClient';

import { expirationColor } from './badges';
import { ExpiryWarning } from './ExpiryWarning';
import { itsA } from './itsA';
import { priceText } from './priceText';
import { ProductCardHorizontalNew } from './ProductCardHorizontalNew';
import { WarningMark } from './WarningMark';

beforeAll(loadUIAssets);
afterEach(cleanup);

test.each([
  ['EUR', 12.5, '12.50€'],
  ['EUR', 12, '12€'],
  ['USD', 0, undefined],
  ['EUR', null, undefined],
  ['XYZ', 3, '3€'],
])('in %s a price of %s reads %s', (currency, euro, text) => {
  storage.set('app.currency', currency);
  expect(priceText(euro)).toBe(text);
});

test('a dollar stands before the amount', () => {
  storage.set('app.currency', 'USD');
  expect(priceText(10)).toMatch(/^\$\d/);
});

test('a score is read with its article: "It\'s an 81%"', () => {
  const scores = [0, 7, 8, 10, 11, 18, 79, 80, 89, 90];
  expect(scores.filter((score) => itsA(score, t) === "It's an ")).toEqual([8, 11, 18, 80, 89]);
  expect(itsA(81, () => 'Es un ')).toBe('Es un ');
});

test.each([
  [-2, '$iconDanger'],
  [7, '$iconDanger'],
  [8, '$outlineWarning'],
  [60, '$outlineWarning'],
  [61, '$iconSuccess'],
])('%i days to expiry are shown in %s', (days, color) => {
  expect(expirationColor(days)).toBe(color);
});

test('a product that is not for the user has a warning and no score', async () => {
  await act(
    async () =>
      void render(<ProductCardHorizontalNew name="Night Serum" overAllScore={{ warning: 'pregnancy' }} />),
  );
  expect(document.body.textContent).toContain('Not in pregnancy');
  expect(document.body.textContent).not.toMatch(/%|---/);
});

test('a product with what the user avoids says so beside its score', () => {
  render(<ProductCardHorizontalNew name="Night Serum" overAllScore={{ score: 96, warning: 'avoided' }} />);
  expect(document.body.textContent).toBe('Night SerumContains what you avoid96%');
});

test.each([
  [{ tag_environmental: true }, 'Doesn’t meet your choices', ''],
  [{ tag_fragrance: true }, 'Contains what you avoid', 'Contains what you avoid'],
  [{ tag_fragrance: true, medicine_ingredients: [0] }, 'Medicine: ask first', ''],
  [{ tag_fragrance: true, burning_ingredients: [0] }, 'Too strong: can burn', 'Too strong: can burn'],
])('of %j a card says “%s”, and “%s” once the product is in use', (product, onCard, inUse) => {
  userDetails.setState({ lifestyleChoices: ['tag_environmental', 'tag_fragrance'] });
  const textOf = (mark: ReactElement) => render(mark).container.textContent;
  expect(textOf(<WarningMark product={product} />)).toBe(onCard);
  expect(textOf(<WarningMark product={product} isInUse />)).toBe(inUse);
});

test('a product in use says so when the one on the shelf has expired or soon will', () => {
  const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
  const saved = [-45, 3, 30].map((days, place) => ({
    id: 10 + place,
    isScan: false,
    expiration: inDays(days),
    product_details: { id: place + 1 },
  }));
  queryClient.setQueryData(savedProductsKey, saved);
  const labelOf = (product_id: number) => {
    const row = <ExpiryWarning product_id={product_id} is_scan={false} />;
    const { container } = render(<QueryClientProvider client={queryClient}>{row}</QueryClientProvider>);
    return container.querySelector('[role="img"]')?.getAttribute('aria-label');
  };
  expect([1, 2, 3, 4].map(labelOf)).toEqual([
    'Your product has already expired! Please, do not use it anymore.',
    expect.stringMatching(/^Your product will expire in \d days$/),
    undefined,
    undefined,
  ]);
});

test('a row shows a badge for each value it has, and none for those it lacks', async () => {
  storage.set('app.currency', 'EUR');
  const row = (
    <ProductCardHorizontalNew
      brand="Mira"
      name="Clear Gel"
      overAllScore={{ score: 78, new_color: '$backgroundSuccessHeavy' }}
      priceEuro={1000}
      daysToExpire={-3}
      savedInLists={0}
      spf={null}
    />
  );
  await act(async () => void render(row));
  const texts = document.body.textContent;
  expect(texts).toContain('78%');
  expect(texts).toContain('Expired');
  expect(texts).toMatch(/0$/);
  expect(texts).not.toContain('€');
  expect(texts).not.toContain('SPF');
});
