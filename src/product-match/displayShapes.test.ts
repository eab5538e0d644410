import { t } from '@/language/t';
import { missingLink } from '@/platform/pictures/missingLink';
import { matchScore } from '@/product-knowledge/match/matchScore';

import { productCardHorizontalData } from './productCardHorizontalData';
import { unpackData } from './unpackData';
import { unpackFullData } from './unpackFullData';
import { unpackReviewData } from './unpackReviewData';
import { unpackSimpleData } from './unpackSimpleData';

const product = {
  id: 7,
  name: 'Calm cream',
  brand: null,
  sub_group: 'day cream',
  image_thumbnail_link: 'https://pictures.example/7.png',
  image_main_link: 'file:///photos/7.png',
  dry: 0.8,
  oily: null,
  concern_sensitive_skin: 0.9,
  concern_redness: 0.7,
  concern_pores: 0.7,
  concern_wrinkles: 0.9,
  tag_spf_15: true,
  tag_spf_50: true,
};

const scoreOf = (scores: Parameters<typeof matchScore>[0]) =>
  matchScore(scores, { skinType: 'dry', skinConcerns: [] });

it('fills a search row: defaults for what is absent, null for what the server has no value for', () => {
  expect(
    unpackData(product, scoreOf, 'oily', ['concern_redness', 'concern_eczema'], 'Fallback', true),
  ).toMatchObject({
    img: missingLink,
    thumbnail: 'https://pictures.example/7.png',
    itemBrand: null,
    productIndex: '0',
    category: 'category',
    skinTypeProduct: null,
    priceEuro: null,
    mainConcernScores: { concern_redness: 0.7 },
    mockData: { product_details: { id: 7, name: 'Calm cream', brand: null } },
    spf: 15,
    overAllScore: { score: 80 },
  });
  expect(unpackData({}, scoreOf, undefined)).toMatchObject({
    itemBrand: 'brand name',
    skinTypeProduct: 1,
    mockData: {},
    overAllScore: null,
  });
});

it.each([
  [{ ...product, super_group: 'mask', sub_group: 'sheet mask' }, 'mask (sheet mask)'],
  [{ ...product, super_group: 'moisturizer', sub_group: '' }, 'moisturizer'],
  [{}, 'unknown'],
])('names the category of a saved-list row', (record, mainGroup) => {
  expect(productCardHorizontalData(record, scoreOf, 'dry', [], t)).toMatchObject({
    mainGroup,
    itemBrand: null,
  });
});

it('fills a small card, also without a product', () => {
  expect(unpackSimpleData(product, scoreOf)).toMatchObject({
    image: product.image_thumbnail_link,
    brand: null,
  });
  expect(unpackSimpleData(undefined, scoreOf)).toEqual({
    image: missingLink,
    brand: 'Brand name',
    name: 'Product Name',
    overAllScore: null,
  });
});

it('fills a full card: best scores first, and no picture from this phone alone', () => {
  expect(unpackFullData(product, undefined)).toMatchObject({
    brand: 'Brand name',
    image: missingLink,
    skinTypeScore: null,
    skinTypesTop: [
      ['dry', 0.8],
      ['oily', null],
    ],
    skinConcerns: [
      ['concern_sensitive_skin', 0.9],
      ['concern_wrinkles', 0.9],
      ['concern_redness', 0.7],
      ['concern_pores', 0.7],
    ],
  });
});

it('words the answers of a review', () => {
  const review = {
    id: 1,
    userCountry: 'ES',
    product,
    overall: 4,
    absorption: 3,
    shine: 0,
    underMakeup: null,
    whyStop: 2,
  };
  expect(unpackReviewData(review, 'dry')).toMatchObject({
    product: { brand: 'Brand name', skinTypeScore: 0.8, category: 'missing' },
    reviewer: { skinType: null, country: 'ES' },
    overall: 4,
  });
  expect(unpackReviewData(review, 'dry').review).toEqual({
    absorption: { question: 'This product absorbs quickly and entirely', answer: '👍 agree' },
    shine: { question: 'My skin became shiny after using the product.', answer: '❌ strongly disagree' },
  });
  expect(unpackReviewData({}, 'dry')).toMatchObject({ product: { skinTypeScore: 0 }, review: {} });
});
