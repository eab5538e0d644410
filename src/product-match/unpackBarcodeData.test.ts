import { unpackBarcodeData, type EanSearchHit } from './unpackBarcodeData';

const cleanser = {
  id: 12,
  name: 'Catalogue name',
  brand: 'Mira',
  super_group: 'cleanser',
  sub_group: 'gel cleanser',
  oily: 0.8,
  efficiency: 0.5,
  concern_pores: 0.9,
  concern_wrinkles: 0.9,
  concern_redness: null,
};
const hit: EanSearchHit = {
  id: 3,
  ean: '00000000000017',
  name: 'Name on the pack',
  image_list_link: '/pictures/1.svg',
};

test('a known code shows its own name with the scores and the brand of its product', () => {
  expect(unpackBarcodeData({ ...hit, product_details: cleanser }, 'oily', 'isHit')).toMatchObject({
    hasDetails: true,
    ean: hit.ean,
    name: 'Name on the pack',
    brand: 'Mira',
    id: 12,
    image: null,
    category: 'cleanser',
    skinTypeScore: 0.8,
    skinConcerns: { concern_pores: 0.9 },
    overAllScore: {},
  });
});

test.each([undefined, null, {}])('a code whose product is %j has no scores', (product_details) => {
  const record = { ...hit, name: null, product_details } as EanSearchHit;
  expect(unpackBarcodeData(record, 'oily', 'isHit')).toMatchObject({
    hasDetails: false,
    id: 3,
    name: null,
    brand: 'Brand name',
    skinTypeScore: null,
    skinTypes: null,
    skinConcerns: null,
  });
});

test('a product of the catalogue is judged itself', () => {
  const data = unpackBarcodeData({ ...cleanser, image_list_link: 'https://x/1.png' }, null, () => null);
  expect(data).toMatchObject({ name: 'Catalogue name', skinTypeScore: null, image: 'https://x/1.png' });
  expect(data.skinConcerns).toEqual({ concern_pores: 0.9 });
});
