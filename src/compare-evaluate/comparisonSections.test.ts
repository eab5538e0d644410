import { ingredientEffects } from '@/product-knowledge/ingredients/ingredientEffects';

import { compareItem, type ComparedRecord, isSameItem } from './comparedItem';
import { findBestColumns } from './comparedValues';
import { comparisonSections, type ComparingPerson } from './comparisonSections';

const profile = { skinType: 'oily', skinConcerns: ['concern_mild_acne', 'concern_redness'] };
const compare = (record: ComparedRecord) =>
  compareItem(record, profile, () => ingredientEffects({} as never));

const gel = compare({
  id: 1,
  name: 'Gel',
  brand: 'Aubrac',
  sub_group: 'serum',
  efficiency: 0.5,
  oily: 0.91,
  concern_mild_acne: 0.61,
  concern_redness: 0.6,
  price_euro_affiliates: 12.5,
  tag_vegan: true,
  tag_cruelty_free: true,
  ingredients_normalized: ['Water', 'Panthenol'],
});
const scan = compare({
  id: 1,
  createdAt: '2027-01-01T10:00:00Z',
  front_photo: 'photo.png',
  output: {
    product_DB: {
      sub_group: 'eye makeup',
      oily: 0.2,
      concern_mild_acne: 0.99,
      efficiency: 0,
      base_score: -1,
    },
  },
});

const person: ComparingPerson = {
  ...profile,
  mustHaveGoals: [],
  lifestyleChoices: ['tag_vegan', 'tag_cruelty_free'],
  blacklisted: ['Panthenol'],
  whitelisted: [],
};
const sections = comparisonSections([gel, scan], person, ((key: string) => key) as never);
const rowOf = (label: string) => sections.flatMap(({ rows }) => rows).find((row) => row.label === label)!;
const cells = (label: string) =>
  [gel, scan].map((item) => (rowOf(label).value ?? rowOf(label).verdict)!(item));

it('makes a column of a product, and of a scan under its own number', () => {
  expect(gel).toMatchObject({ name: 'Gel', isScan: false, metConcerns: ['concern_mild_acne'] });
  expect(scan).toMatchObject({
    brand: 'Add brand',
    isScan: true,
    image_thumbnail_link: 'photo.png',
    metConcerns: [],
  });
  expect(scan.name).toContain('2027');
  expect(isSameItem(gel, scan)).toBe(false);
});

it('has no scores of a product that nobody could score', () => {
  const unread = compare({ id: 2, oily: null, normal: null, dry: null, combination: null, efficiency: 0 });
  expect(unread.scores).toEqual({});
});

it('praises no score of what the user avoids, and has none of what is not for them', () => {
  const { value, color } = rowOf('overall');
  const overall = { score: 91, new_color: '$textSuccess' } as never;
  const cells = (['avoided', 'age'] as const).map((warning) => {
    const item = { ...gel, overall, warning };
    return [value!(item), color!(item)];
  });
  expect(cells).toEqual([
    [91, undefined],
    [undefined, undefined],
  ]);
});

it.each([
  ['skinType', [91, 20]],
  ['efficiency', [50, undefined]],
  // Makeup isn't judged on any concern.
  ['concern_mild_acne', ['good', 'none']],
  ['compareScreen.addressedConcerns', [1, 0]],
  // The scan has no ingredient list, so its conflicts are unknown.
  ['compareScreen.lifestyleConflicts', [1, undefined]],
  ['tag_vegan', ['bad', 'none']],
  ['tag_cruelty_free', ['good', 'none']],
  ['Panthenol', ['alert', 'none']],
  ['compareScreen.noI', [2, 0]],
])('compares %s', (label, expected) => expect(cells(label)).toEqual(expected));

it('marks the lower price, and none where a price is missing', () => {
  const price = sections[0]!.rows.find(({ label }) => label.startsWith('price_euro'))!;
  const prices = [gel, scan].map((item) => price.value!(item));
  expect(prices[1]).toBeUndefined();
  expect([...findBestColumns(prices, price.best!)]).toEqual([0]);
  const free = comparisonSections([scan], person, ((key: string) => key) as never);
  expect(free[0]!.rows.some(({ label }) => label.startsWith('price_euro'))).toBe(false);
});
