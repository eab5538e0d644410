import type { ColorToken } from '../colors/colorTable';
import { generateDualGradient, namedGradient } from './gradients';

const paint = (color: ColorToken, alpha?: number) => (alpha === undefined ? color : `${color}/${alpha}`);

test.each([
  ['blue80', 'violet5', 'blue1', 'violet70'],
  ['green30', 'lightBlue1', 'green60', 'lightBlue80'],
  ['$white', '$lightBlue', '$white', '$lightBlue'],
  ['whitish', 'blue10', 'whitish', 'blue80'],
] as const)('in the dark %s and %s become %s and %s', (first, second, ...turned) => {
  const { colors } = generateDualGradient(first, second, paint, 'vertical', 'dark');
  expect(colors).toEqual([`${turned[0]}/0.4`, `${turned[0]}/0.5`, `${turned[1]}/0.5`, `${turned[1]}/0.4`]);
});

test('an unknown mix is drawn as the tilted one', () => {
  expect(namedGradient('constructor', paint, 'dark')).toEqual(
    namedGradient('gradientMixTilted', paint, 'dark'),
  );
});
