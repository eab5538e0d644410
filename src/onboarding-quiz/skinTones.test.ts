import { fitzpatrickType, initialSkinTone, skinTones } from './skinTones';

test.each([
  [undefined, 6],
  [null, 6],
  ['', 6],
  ['0', 0],
  ['10', 10],
  ['40', 40],
  ['41', 6],
  ['Type 3', 18],
  ['type_6', 36],
  ['Type ?', 6],
])('a stored %p starts the slider at level %p', (stored, level) => {
  expect(initialSkinTone(stored)).toBe(level);
});

test('each level has a colour and a type', () => {
  expect(skinTones.map((_, level) => fitzpatrickType(level)).join('')).toBe(
    '1111111'.concat('2222222', '3333333', '4444444', '5555555', '666666'),
  );
});
