import { cameFromOldVersion } from './cameFromOldVersion';
import { compareVersions } from './compareVersions';

test.each([
  ['4.10.0', '4.9.12', 1],
  ['4.8', '4.8.0', 0],
  ['4.8.3', '4.8.4', -1],
  ['4.x.1', '4.0.1', 0],
])('%s against %s', (one, other, sign) => {
  expect(Math.sign(compareVersions(one, other))).toBe(sign);
});

test.each([
  ['an older version', 484, null, '4.9.0', true],
  ['the same version', 484, null, '4.8.4', false],
  ['the same version with a part of two digits', 4102, null, '4.10.2', false],
  ['an account older than the record of versions', null, '2025-05-01T10:00:00Z', '4.9.0', true],
  ['a younger account', null, '2025-05-21T10:00:00Z', '4.9.0', false],
  ['an account of unknown age', null, null, '4.9.0', false],
])('coming from %s', (_, last_app_version, createdAt, installed, expected) => {
  expect(cameFromOldVersion({ last_app_version, createdAt }, installed)).toBe(expected);
});
