import { storage } from '@/platform/storage/storage';

import { takeOffMissing } from './missingProducts';

test.each([
  ['["gel","cream"]', '["cream"]'],
  ['["cream"]', undefined],
  ['{"0":"cream"}', undefined],
])('of the missing products %s, one that was sent in leaves %s', (stored, left) => {
  storage.set('missingShelfProducts', stored);
  takeOffMissing();
  expect(storage.getString('missingShelfProducts')).toBe(left);
});

test('a damaged list counts as empty, with a warning', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  storage.set('missingShelfProducts', '["cream');
  takeOffMissing();
  expect(storage.getString('missingShelfProducts')).toBeUndefined();
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('"missingShelfProducts"'));
});
