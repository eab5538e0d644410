import type { ComparedProduct } from '@/product-knowledge/ingredients/ingredientCompatibility';
import { buildProductCompatibilityDataWithSchedule } from '@/routine-core/schedule/scheduleCompatibility';
import { testProduct } from '@/routine-core/testProduct';
import type { SavedProduct } from '@/server-access/endpoints/savedProducts';

import { store } from './pairStore';
import {
  buildProductCompatibilityData,
  getProductCompatibilityCount,
  getProductCompatibilityCountSimple,
} from './productCompatibility';
import { findProductPairs } from './productPairs';
import { productsToCompare } from './productsToCompare';

const clash = { ingredient_1: 'Retinol', ingredient_2: 'Glycolic Acid', interaction: 'negative' };
const help = { ingredient_1: 'Niacinamide', ingredient_2: 'Retinol', interaction: 'positive' };
const unclear = { ingredient_1: 'Niacinamide', ingredient_2: 'Ascorbic Acid', interaction: 'mixed' };
const table = [
  { ingredient: 'Retinol', interactions: [clash, help] },
  // The table lists some pairs of ingredients under both names, and others under one.
  { ingredient: 'Glycolic Acid', interactions: [{ ...clash }] },
  { ingredient: 'Niacinamide', interactions: [unclear] },
];

const product = (id: number, ...ingredients_normalized: string[]): ComparedProduct => ({
  id,
  name: `No. ${id}`,
  ingredients_normalized,
});
const both = product(30, 'Retinol', 'Glycolic Acid');
const acid = product(7, 'Glycolic Acid', 'Retinol');
const calm = product(12, 'Niacinamide');
const plain = product(3);

const seen = (entries: ReturnType<typeof buildProductCompatibilityData>) =>
  entries.map(({ id, interactions }) => [
    id,
    interactions.map(({ other_id, interaction_count: { positive, negative } }) => [
      other_id,
      positive,
      negative,
    ]),
  ]);

it('compares each product with each, in the order of their ids, and counts a pair of ingredients once', () => {
  expect(seen(buildProductCompatibilityData([both, null, acid, calm], table))).toEqual([
    [7, [[30, 0, 1], [7, 0, 0], [12, 1, 0]]],
    // Niacinamide with retinol, a pair that the table lists under retinol alone.
    [12, [[30, 1, 0], [7, 1, 0], [12, 0, 0]]],
    [30, [[30, 0, 0], [7, 0, 1], [12, 1, 0]]],
  ]); // oxfmt-ignore
});

it('leaves out what nothing links, but not what is linked in an unclear way', () => {
  const vitamin = product(40, 'Ascorbic Acid');
  expect(seen(buildProductCompatibilityData([calm, vitamin, plain], table, false))).toEqual([
    [12, [[40, 0, 0]]],
    [40, [[12, 0, 0]]],
  ]);
  expect(buildProductCompatibilityData([both, acid], undefined)).toEqual([]);
});

it('warns of a pair that the table also praises, and of an ingredient that two products bring', () => {
  const twice = { ingredient_1: 'Retinol', ingredient_2: 'Retinol', interaction: 'negative' };
  const praise = { ...clash, interaction: 'positive' };
  const strict = [
    { ingredient: 'Glycolic Acid', interactions: [praise] },
    { ingredient: 'Retinol', interactions: [twice, clash, praise] },
  ];
  const totals = (...products: ComparedProduct[]) => getProductCompatibilityCount(products, strict);
  expect(totals(product(1, 'Retinol'), product(2, 'Glycolic Acid'))).toMatchObject({ totalNegative: 1 });
  // Two clashes: glycolic acid with retinol, and retinol with retinol.
  expect(totals(both, product(1, 'Retinol'))).toEqual({ totalPositive: 0, totalNegative: 2 });
  expect(totals(both)).toEqual({ totalPositive: 0, totalNegative: 0 });
});

it('counts two products once', () => {
  expect(getProductCompatibilityCount([calm, both, both, plain, acid], table)).toEqual({
    totalPositive: 2,
    totalNegative: 1,
  });
  expect(getProductCompatibilityCountSimple(null)).toEqual({ totalPositive: 0, totalNegative: 0 });
});

it('explains the pair of a pressed cell', () => {
  const pairs = store({ product_data: [both, calm], ingredients_data: table });
  const explained = () => pairs.getState().selected_pair?.interaction_data?.interactions;
  pairs.getState().setModal(30, 12);
  expect(explained()).toEqual([help]);
  pairs.getState().resetModal();
  expect(pairs.getState().selected_pair).toBeNull();
});

it('keeps a scan apart from the product that has the same id', () => {
  const scan = { ...both, isScan: true };
  expect(productsToCompare([scan, both]).map(({ id }) => id)).toEqual([-30, 30]);
  const onShelf = [{ id: 1, product_details: acid }, { id: 2 }] as SavedProduct[];
  expect(productsToCompare([both, calm], onShelf).map(({ id }) => id)).toEqual([30, 7]);
  expect(productsToCompare([both], []).map(({ id }) => id)).toEqual([30]);
});

it('shows two products of a routine as one pair, although each knows of the other', () => {
  const schedule = { pm: true, freq: 'daily' } as const;
  const routine = [
    testProduct({ ...both, id: 10, schedule }),
    testProduct({ ...acid, id: 9, schedule }),
    testProduct({ ...calm, id: 8, schedule }),
  ];
  const entries = buildProductCompatibilityDataWithSchedule(routine, table, {
    negativeOnly: true,
    today: '2027-03-17',
  });
  expect(entries).toHaveLength(2);
  expect(findProductPairs(entries)).toMatchObject([
    { product1: { id: 9, name: 'No. 7' }, product2: { id: 10, name: 'No. 30' }, interactions: [clash] },
  ]);
});
