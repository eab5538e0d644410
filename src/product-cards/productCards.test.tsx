import { act, cleanup, render } from '@testing-library/react';

import { loadUIAssets } from '@/assets/loadUIAssets';
import { storage } from '@/platform/storage/storage';

import { expirationColor } from './badges';
import { priceText } from './priceText';
import { ProductCardHorizontalNew } from './ProductCardHorizontalNew';

beforeAll(loadUIAssets);
afterEach(cleanup);

test.each([
  ['EUR', 12.5, '12.5€'],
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
  expect(texts).toContain('-3d');
  expect(texts).toMatch(/0$/);
  expect(texts).not.toContain('€');
  expect(texts).not.toContain('SPF');
});
