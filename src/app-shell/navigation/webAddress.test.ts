import { opensOutside } from './webAddress';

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
