import { barcodePage, readBarcode, readProductClick } from './barcodeSite';

test.each([
  [{ brand: 'Acme Labs', name: 'Hydra Gel 50ml' }, 'acme-labs-hydra-gel-50ml'],
  [{ brand: null, name: 'Crème Royale' }, 'creme-royale'],
  [{}, ''],
])('%j is looked up at /%s', (product, path) => {
  expect(barcodePage(product)).toMatch(new RegExp(`/barcode-site/${path}$`));
});

test.each([
  ['4006381333931', '04006381333931'],
  ['4006 3813 3393 1', '04006381333931'],
  ['73513537', '00000073513537'],
  // UPC-E: short forms of 042100005264, 012300000451, 012340000053 and 012345000065.
  ['04252614', '00000004252614'],
  ['01234531', '00000001234531'],
  ['01234543', '00000001234543'],
  ['01234565', '00000001234565'],
  ['04252615', undefined],
  // A wrong digit, and two that changed places.
  ['4006381333932', undefined],
  ['4060381333931', undefined],
])('the barcode %s is taken as %s', (typed, code) => {
  expect(readBarcode(typed)).toBe(code);
});

const wanted = { brand: 'Acme Labs', name: 'Hydra Gel' };
const click = (content: object, type = 'productClick') => JSON.stringify({ type, content });
const gel = {
  barcode: '12345670',
  brand: 'ACME Labs',
  name: 'Acme Labs Hydra Gel',
  image: 'https://x/gel.png',
};

test('a pressed product is taken when it is the one that was looked for', () => {
  expect(readProductClick(click(gel), wanted)).toEqual({
    ean: '00000012345670',
    photoFront: gel.image,
    isMatch: true,
  });
  expect(readProductClick(click({ ...gel, brand: 'Oak' }), wanted)).toMatchObject({ isMatch: false });
});

test.each([
  ['no message', 'hello'],
  ['null', 'null'],
  ['another message', click(gel, 'ready')],
  ['no barcode', click({ ...gel, barcode: '' })],
  ['letters', click({ ...gel, barcode: '1234567a' })],
])('%s from the page is ignored', (_, message) => {
  expect(readProductClick(message, wanted)).toBeUndefined();
});

test('a picture that is no web address is left out', () => {
  expect(readProductClick(click({ ...gel, image: 'javascript:alert(1)' }), wanted)).not.toHaveProperty(
    'photoFront',
  );
});
