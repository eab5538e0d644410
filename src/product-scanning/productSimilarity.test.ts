import {
  calculateProductSimilarity,
  calculateStringSimilarity,
  cleanProductName,
  filterResultsByConfidence,
} from './productSimilarity';

test.each([
  ['Serum 30 ml', 'Serum'],
  ['100 ML', ''],
  ['Balm 1.7 fl oz refill', 'Balm refill'],
  ['5gel', '5gel'],
])('%s without its size is "%s"', (name, clean) => {
  expect(cleanProductName(name)).toBe(clean);
});

test.each([
  ['', '', 1],
  ['Gel', '', 0],
  ['day cream', 'Cream ', 0.8],
  ['rich day cream', 'light day cream', 0.5],
])('"%s" and "%s" are alike by %d', (one, other, similarity) => {
  expect(calculateStringSimilarity(one, other)).toBe(similarity);
});

const toner = { brand: 'Fjellro', name: 'Pore Toner' };

test.each([
  [{ brand: 'FJELLRÖ', name: 'Pore-toner 200 ml' }, { brand: 'Fjellro', name: 'Pore Toner' }, 1],
  [toner, { brand: 'Fjellro', name: 'Pore Toner Refill' }, 0.92],
  [toner, { brand: 'Fjellro Lab', name: 'Pore Toner' }, 0.88],
  [{ ...toner, brand: 'Unknown' }, toner, 0.4],
  [{}, toner, 0],
  // Names in other scripts are compared by their own letters.
  [{ brand: '설화수', name: '수분 크림' }, { brand: '이니스프리', name: '그린 세럼' }, 0],
])('%j is %j by %d', (detected, hit, similarity) => {
  expect(calculateProductSimilarity(detected, hit)).toBeCloseTo(similarity, 10);
});

test.each([
  { found: [0.92, 0.91], offered: [0.92] },
  { found: [0.75, 0.72, 0.65], offered: [0.75, 0.72] },
  { found: [0.6, 0.4, 0.2, 0.1], offered: [0.6, 0.4, 0.2] },
  { found: [], offered: [] },
])('of $found, $offered are offered', ({ found, offered }) => {
  const candidates = found.map((similarity) => ({ similarity }));
  expect(filterResultsByConfidence(candidates).map(({ similarity }) => similarity)).toEqual(offered);
});
