/** Distances by name, for padding, margins and gaps. `pagePad` is the side margin of a page. */
export const spaces = {
  '0': 0,
  xs: 4,
  sm: 6,
  md: 8,
  lg: 12,
  xl: 24,
  pagePad: 12,
  '2xl': 32,
  '3xl': 64,
  '4xl': 128,
  '-xs': -4,
  '-sm': -6,
  '-md': -8,
  '-lg': -12,
  '-xl': -24,
  '-2xl': -32,
  '-3xl': -64,
} as const;

export type SpaceToken = keyof typeof spaces;

export const fontSizes = {
  '2xs': 10,
  xs: 12,
  sm: 14,
  md: 16,
  lg: 18,
  xl: 20,
  '2xl': 24,
  '3xl': 30,
  '4xl': 36,
  '5xl': 48,
  '6xl': 60,
  '7xl': 72,
  '8xl': 96,
  '9xl': 128,
} as const;

/** Least window width, in points, of each screen class. */
export const breakpoints = {
  xs: 0,
  sm: 576,
  md: 768,
  lg: 992,
  xl: 1200,
  superLarge: 2000,
  tvLike: 4000,
} as const;

export const radii = {
  br0: 0,
  br10: 2,
  br20: 6,
  br30: 8,
  br40: 12,
  br50: 16,
  br60: 20,
  br70: 24,
  br90: 32,
  br100: 999,
} as const;

export type RadiusToken = keyof typeof radii;
