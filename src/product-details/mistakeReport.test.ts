import { type Correction, mistakeReport, readDetails } from './mistakeReport';

const details = {
  name: 'Night cream',
  name_es: 'Crema de noche',
  brand: 'Norrlyn',
  ingredients_normalized: ['aqua', 'glycerin'],
  sub_group: 'night cream',
};
const report = (changes: Partial<Correction>) =>
  mistakeReport({ product_id: 7, user_id: 3, language: 'es', details, changes });

test.each<[string, Partial<Correction>, object]>([
  ['a new category, and no name that nobody touched', { sub_group: 'mask' }, { sub_group: 'mask' }],
  ['no name that was typed back', { name: 'Crema de noche' }, {}],
  ['no field that was emptied', { ingredients_normalized: '', name: '' }, {}],
  ['no list that was saved as it was', { ingredients_normalized: 'aqua, glycerin' }, {}],
  [
    'the brand that was picked again by its id alone',
    { brand: 'Norrlyn', brand_details: 5 },
    { brand_details: 5 },
  ],
])('a report carries %s', (_, changes, correction) => {
  expect(report(changes).correction).toEqual(correction);
});

test('a report says whose it is and what it was about', () => {
  const image_url = 'https://a/front.png';
  expect(report({ image_url, sub_group: 'mask' })).toMatchObject({
    publishedAt: null,
    product: 7,
    product_id: 7,
    user: 3,
    user_id: 3,
    image: true,
    sub_group: true,
    consistency: false,
    originalData: details,
    correction: { sub_group: 'mask' },
    other: { image_url },
  });
  expect(report({})).toMatchObject({ image: false, sub_group: false, other: { image_url: null } });
});

test('the form begins with the name that the user reads', () => {
  expect(readDetails(details, 'es').name).toBe('Crema de noche');
  expect(readDetails(details, 'pl').name).toBe('Night cream');
  expect(readDetails({}, 'en')).toMatchObject({ name: '', ingredients_normalized: '' });
});
