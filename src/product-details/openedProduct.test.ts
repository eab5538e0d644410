import { type OpeningMode, openProduct, type ProductReference, readProductId } from './openedProduct';

test.each([
  [42, 42],
  ['42', 42],
  ['product-filter-42', 42],
  ['42abc', undefined],
  ['-1', undefined],
  [0, undefined],
  [Infinity, undefined],
  [null, undefined],
])('the id %p is read as %p', (id, read) => {
  expect(readProductId(id)).toBe(read);
});

const gel = { id: 42, name: 'Clear Gel', brand: 'Mira', sub_group: 'gel cleanser', oily: 0.9 };

test.each<
  [what: string, item: ProductReference, mode: OpeningMode | undefined, full: boolean, saved: boolean]
>([
  ['a row of a list', gel, 'db', false, false],
  ['a row that a link brought', { ...gel, fromDL: true }, undefined, true, false],
  ['a whole record', gel, 'getFull', true, false],
  ['little more than a name', { id: 42, name: 'Clear Gel' }, 'getFull', true, true],
  ['an id from a barcode', { id: 42 }, 'getFull', true, true],
  ['an id from a notification', { id: '42' }, undefined, true, true],
  ['an id from the address of a search hit', { id: 42 }, 'search', true, true],
])('%s is completed by the server as far as it needs to be', (_what, item, mode, getFull, saveFull) => {
  expect(openProduct({ item, mode })).toMatchObject({ id: 42, getFull, saveFull });
});

test.each<[what: string, item: ProductReference, mode: OpeningMode]>([
  ['an id that is no number', { id: 'abc' }, 'db'],
  ['a scan of which only the number is left', { id: 42 }, 'scan'],
])('%s opens nothing', (_what, item, mode) => {
  expect(openProduct({ item, mode })).toBeUndefined();
});

test.each([
  ['shampoo', 'haircare'],
  ['gel cleanser', 'cleanser'],
  ['hovercraft', 'other'],
  [null, 'other'],
  ['', ''],
])('the sub-group %p belongs to %p', (sub_group, group) => {
  expect(openProduct({ item: { ...gel, sub_group } })?.product.algorithmicGroup).toBe(group);
});

test('a stored scan keeps its own id and names over those of its analysis', () => {
  const analysis = {
    id: 7,
    name: 'Analysed',
    brand: 'Analysed brand',
    oily: 0.4,
    algorithmic_group: 'serum',
  };
  const item = { id: 42, name: 'My serum', brand: '', front_photo: 'https://photos/1', scanSaved: true };
  const opened = openProduct({ item: { ...item, output: { product_DB: analysis } }, mode: 'scan' });
  expect(opened).toMatchObject({ id: 42, getFull: false, saveFull: false });
  expect(opened?.product).toMatchObject({
    id: 42,
    name: 'My serum',
    brand: 'Analysed brand',
    oily: 0.4,
    algorithmicGroup: 'serum',
    scan_saved: true,
    image_main_link: 'https://photos/1',
    image_thumbnail_link: 'https://photos/1',
  });
});
