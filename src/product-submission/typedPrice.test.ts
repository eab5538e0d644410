import { readPrice } from './typedPrice';

test.each([
  ['12,345', { text: '12,34', price: 12.34 }],
  // A decimal mark is typed before its decimals.
  ['12,', { text: '12,', price: 12 }],
  [',5', { text: ',5', price: 0.5 }],
  ['.', { text: '.', price: null }],
  ['', { text: '', price: null }],
  ['abc', { text: '', price: null }],
  ['5 €', { text: '5', price: 5 }],
  ['1.,5', { text: '1,5', price: 1.5 }],
  ['0', { text: '0', price: 0 }],
  ['1000', { text: '999,99', price: 999.99 }],
  ['1234567', undefined],
])('"%s" in a price field becomes %j', (typed, price) => {
  expect(readPrice(typed, ',', 'EUR')).toEqual(price);
});

test('a currency of small units has room for its prices', () => {
  expect(readPrice('3990', ',', 'HUF')).toEqual({ text: '3990', price: 3990 });
  expect(readPrice('3.990', ',', 'HUF')).toEqual({ text: '3990', price: 3990 });
  expect(readPrice('1.234,5', ',', 'HUF')).toEqual({ text: '1234,5', price: 1234.5 });
  expect(readPrice('9999999', ',', 'JPY')).toEqual({ text: '99999', price: 99_999 });
});
