import { t } from '@/language/t';

import { categoryText } from './categoryText';

test.each([
  ['moisturizer', 'day cream', 'moisturizer (day cream)'],
  ['deodorant', 'deodorant', 'deodorant'],
  ['deodorant', null, 'deodorant'],
  [null, null, 'unknown'],
])('%s and %s read "%s"', (category, subCategory, text) => {
  expect(categoryText(category, subCategory, t).toLowerCase()).toBe(text);
});
