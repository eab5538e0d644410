import { fontSizes, spaces } from './spaces';

const faceByWeight: Record<string, string> = {
  200: 'Outfit-Thin',
  300: 'Outfit-Light',
  400: 'Outfit-Regular',
  500: 'Outfit-Medium',
  600: 'Outfit-SemiBold',
  700: 'Outfit-Bold',
  800: 'Outfit-ExtraBold',
  900: 'Outfit-Black',
};

const weightByLetter: Record<string, number> = { T: 200, L: 300, R: 400, M: 500, BO: 700, H: 800, BL: 900 };

/** The font weight of a size preset without a letter for it, such as `text70`. */
const baseWeights: Record<string, number> = {
  text10: 200,
  text20: 300,
  text30: 300,
  text40: 800,
  text50: 800,
  text60: 800,
  text65: 400,
  text70: 300,
  text80: 300,
  text90: 700,
  text100: 700,
};

/** Weights are faces of their own: a phone ignores `fontWeight` on a named face. */
export function getAndroidFontFamily(weight: number | string | undefined): string | undefined {
  if (!weight || weight === '0') return undefined;
  return faceByWeight[weight] ?? 'Outfit-Regular';
}

/** The face of a typography preset, from its name: `text70M` is "Outfit-Medium". */
export function getFontWeightAndroid(preset: string): string | undefined {
  const size = /text\d+/.exec(preset)?.[0];
  if (!size) return 'Outfit-Regular';
  const suffix = preset.replace(size, '');
  const weight = suffix ? weightByLetter[suffix] : baseWeights[size];
  return getAndroidFontFamily(weight);
}

type Face = { normal: string; italic?: string };

const fontConfig = {
  Outfit: {
    100: { normal: 'Outfit-Thin' },
    200: { normal: 'Outfit-ExtraLight' },
    300: { normal: 'Outfit-Light' },
    400: { normal: 'Outfit-Regular', italic: 'Lato-Italic' },
    500: { normal: 'Outfit-Medium' },
    600: { normal: 'Outfit-SemiBold' },
    700: { normal: 'Outfit-Bold', italic: 'Lato-Bold' },
    800: { normal: 'Outfit-ExtraBold' },
    900: { normal: 'Outfit-Black' },
  },
  Lato: {
    100: { normal: 'Lato-Thin' },
    200: { normal: 'Lato-Thin' },
    300: { normal: 'Lato-Regular' },
    400: { normal: 'Lato-Regular', italic: 'Lato-Italic' },
    500: { normal: 'Lato-Regular' },
    600: { normal: 'Lato-Bold' },
    700: { normal: 'Lato-Bold', italic: 'Lato-BoldItalic' },
    800: { normal: 'Lato-Black' },
    900: { normal: 'Lato-Black' },
  },
} as const satisfies Record<string, Record<number, Face>>;

export const fonts = {
  fontConfig,
  fonts: { heading: 'Outfit', body: 'Outfit', mono: 'Inter' },
  fontSizes,
  space: spaces,
} as const;

export const fontFamily = fontConfig.Outfit;
