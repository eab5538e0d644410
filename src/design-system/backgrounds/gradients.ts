import type { ColorMode, ColorToken } from '../colors/colorTable';
import { palette } from '../colors/palette';
import { gradientMixes, type GradientMix, type GradientPoint } from './gradientMixes';

export type GradientDirection = 'horizontal' | 'vertical' | 'tilted';

export interface Gradient {
  colors: string[];
  locations?: readonly number[];
  start: GradientPoint;
  end: GradientPoint;
}

/** Gives a token's value, or that value with another alpha. */
type Paint = (color: ColorToken, alpha?: number) => string;

const points: Record<GradientDirection, Pick<Gradient, 'start' | 'end'>> = {
  horizontal: { start: [0, 0], end: [1, 0] },
  vertical: { start: [0, 0], end: [0, 1] },
  tilted: { start: [0.2, 0.2], end: [0.8, 0.8] },
};

const shadesInDark: Record<string, string> = { 1: '80', 5: '70', 80: '1' };

/** The dark mode's counterpart of a palette shade. Tokens ("$…") stay, since they follow the mode by themselves. */
export function turnShade(name: ColorToken): ColorToken {
  if (name.startsWith('$')) return name;
  const [, group = name, shade = ''] = /^(.*?)(\d*)$/.exec(name) ?? [];
  const turned = `${group}${shadesInDark[shade] ?? Math.abs(90 - Number(shade))}`;
  // Colours without shades, such as white, have no counterpart.
  return turned in palette ? (turned as ColorToken) : name;
}

export function generateDualGradient(
  first: ColorToken,
  second: ColorToken,
  paint: Paint,
  direction: GradientDirection = 'tilted',
  mode: ColorMode = 'light',
): Gradient {
  const isDark = mode === 'dark';
  const [from, to] = isDark ? [turnShade(first), turnShade(second)] : [first, second];
  const [outer, inner] = isDark ? [0.4, 0.5] : [1, 0.8];
  return {
    colors: [paint(from, outer), paint(from, inner), paint(to, inner), paint(to, outer)],
    locations: [0, 0.3, 0.7, 1],
    ...points[direction],
  };
}

/** Full colour at the top, nearly transparent at the bottom. */
export const generateTopGradient = (color: ColorToken, paint: Paint): Gradient => ({
  colors: [paint(color), ...[0.8, 0.5, 0.2, 0.01].map((alpha) => paint(color, alpha))],
  locations: [0, 0.1, 0.25, 0.5, 1],
  start: [0.5, 0],
  end: [0.5, 1],
});

export function namedGradient(name: string, paint: Paint, mode: ColorMode): Gradient {
  const mixes: Record<string, Record<ColorMode, GradientMix>> = gradientMixes;
  const mix = (Object.hasOwn(mixes, name) ? mixes[name]! : gradientMixes.gradientMixTilted)[mode];
  return {
    ...mix,
    colors: mix.colors.map((color) => (color.startsWith('#') ? color : paint(color as ColorToken))),
  };
}
