import { mayLoad, opensOutside } from './webAddress';

const external = ['instagram.com', 'facebook.com'];

test.each([
  ['https://velora.example/blog', false],
  ['HTTP://velora.example', false],
  ['https://www.instagram.com/velora', true],
  ['https://notinstagram.com/', false],
  ['https://velora.example/?next=https://facebook.com', false],
  ['https://velora.example@facebook.com:443/', true],
  ['https://facebook.com\\@velora.example/', true],
  ['mailto:help@velora.example', true],
  ['javascript:alert(1)', true],
])('%s opens outside: %s', (address, expected) => {
  expect(opensOutside(address, external)).toBe(expected);
});

test.each([
  ['https://facebook.com/other', true, false],
  ['https://facebook.com/other', undefined, false],
  ['mailto:help@velora.example', undefined, false],
  ['https://facebook.com/plugin', false, true],
  ['https://facebook.com/velora', true, true],
  ['https://velora.example/blog', undefined, true],
])('a page may load %s in the top frame (%s): %s', (url, isTopFrame, expected) => {
  expect(mayLoad({ url, isTopFrame }, 'https://facebook.com/velora', external)).toBe(expected);
});
