import { builderSections, minimalRoutine } from './builderSections';
import { testProduct } from './testProduct';

const used = (id: number, step: string | null, sub_step: string | null = null) =>
  testProduct({ id, schedule: { step, sub_step, freq: 'daily' } });

const partner = (id: number, main: number) =>
  testProduct({
    id,
    schedule: { freq: 'rotation', isRotationProduct: true, rotation_products: [main], interval: 1 },
  });

const outline = (...routine: Parameters<typeof builderSections>) =>
  builderSections(...routine).map(({ title, data }) => [
    title,
    ...data.map(({ id, orderNumber, rotation_product }) =>
      [orderNumber, id, rotation_product?.id].filter(Boolean).join(':'),
    ),
  ]);

test('a step has one section for each run of its products in the order of the routine', () => {
  const products = [used(1, 'cleansing'), used(2, 'toning'), used(3, 'cleansing'), used(4, 'cleansing')];
  expect(outline(products, [4, 1, 2, 3])).toEqual([
    ['cleansing', '1:4', '2:1'],
    ['toning', '3:2'],
    ['cleansing', '4:3'],
  ]);
});

test('products that the order lacks come last, under one number', () => {
  const products = [used(1, ''), used(2, null), used(3, 'toning')];
  expect(outline(products, [3])).toEqual([
    ['toning', '1:3'],
    ['uncategorized', '3:1', '3:2'],
  ]);
  expect(outline(products, [])).toEqual([
    ['uncategorized', '3:1', '3:2'],
    ['toning', '3:3'],
  ]);
});

test('a partner stands beside its main product, and after all others when that has left the routine', () => {
  const products = [used(1, 'treatment'), partner(2, 1), partner(3, 99), used(4, 'toning')];
  expect(outline(products, [1, 2, 3, 4])).toEqual([
    ['treatment', '1:1:2'],
    ['toning', '2:4'],
    ['_abandoned_rotations', '3:3'],
  ]);
});

test('a partner whose main product is used as needed by now has no days, and is said to have none', () => {
  const asNeeded = testProduct({ id: 1, schedule: { step: 'treatment', freq: 'need' } });
  expect(outline([asNeeded, partner(2, 1)], [1])).toEqual([
    ['treatment', '1:1'],
    ['_abandoned_rotations', '2:2'],
  ]);
});

test('no product is hidden by a rotation with one that takes turns already', () => {
  const products = [used(1, 'treatment'), partner(2, 1), partner(3, 1), partner(4, 3)];
  expect(outline(products, [1])).toEqual([
    ['treatment', '1:1:3'],
    ['_abandoned_rotations', '2:2', '3:4'],
  ]);
});

test('an oil cleanser alone makes no complete routine', () => {
  const products = [used(1, 'cleansing', 'oil_cleanser'), used(2, 'protection', 'sunscreen')];
  expect(minimalRoutine(products)).toEqual({ cleanser: false, moisturizer: false, sunscreen: true });
});
