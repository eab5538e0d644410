import type { TextStyle } from 'react-native';

import type { ColorToken } from '../colors/colorTable';
import { getFontWeightAndroid } from './fontFaces';
import { fontSizes } from './spaces';

export interface Typography {
  fontFamily?: string;
  fontSize?: number;
  lineHeight?: number;
  color?: ColorToken;
  numberOfLines?: number;
  /** The text shrinks to fit its width, down to this share of its size. */
  minimumFontScale?: number;
}

const lineHeights = [10, 12, 14, 16, 18, 20, 22, 24, 26, 28, 30, 32, 34, 36, 38, 40, 42, 44, 46] as const;
type LineHeightType = `addLineHeight-${(typeof lineHeights)[number]}`;

const named = {
  h1: { fontSize: 60, lineHeight: 80 },
  heading_xl: { fontFamily: 'Outfit-Bold', fontSize: fontSizes['5xl'] },
  pageHeader: {
    fontFamily: 'Outfit-Bold',
    fontSize: fontSizes['3xl'],
    color: 'violet40',
    numberOfLines: 1,
    minimumFontScale: 0.8,
  },
  heading: { fontFamily: 'Outfit-Bold', fontSize: fontSizes['2xl'], color: '$textDefault' },
  heading_sm: { fontFamily: 'Outfit-SemiBold', fontSize: fontSizes.lg },
  mainSection: { fontFamily: 'Outfit-SemiBold', fontSize: fontSizes.xl },
  headingSecondary: { fontFamily: 'Outfit-Regular', fontSize: fontSizes.lg, color: '$body' },
  default: { fontFamily: 'Outfit-Light', fontSize: fontSizes.md, color: '$textDefault' },
  md: { fontFamily: 'Outfit-Regular', fontSize: fontSizes.md },
  md_bold: { fontFamily: 'Outfit-SemiBold', fontSize: fontSizes.md },
  xs: { fontFamily: 'Outfit-Light', fontSize: fontSizes.xs },
  sm: { fontFamily: 'Outfit-Light', fontSize: fontSizes.sm },
  sm_bold: { fontFamily: 'Outfit-Medium', fontSize: fontSizes.sm },
  lg: { fontFamily: 'Outfit-Light', fontSize: fontSizes.lg },
  lg_bold: { fontFamily: 'Outfit-Medium', fontSize: fontSizes.lg },
  xl: { fontFamily: 'Outfit-Light', fontSize: fontSizes.xl },
  label: { fontFamily: 'Outfit-Light', fontSize: fontSizes.sm, color: '$label' },
} as const satisfies Record<string, Typography>;

export const appTypographies = {
  ...named,
  ...(Object.fromEntries(
    lineHeights.map((lineHeight) => [`addLineHeight-${lineHeight}`, { lineHeight }]),
  ) as Record<LineHeightType, Typography>),
};

const sizes = {
  text10: { fontSize: 64, lineHeight: 76 },
  text20: { fontSize: 48, lineHeight: 62 },
  text30: { fontSize: 36, lineHeight: 46 },
  text40: { fontSize: 28, lineHeight: 32 },
  text50: { fontSize: 24, lineHeight: 28 },
  text60: { fontSize: 20, lineHeight: 24 },
  text65: { fontSize: 18, lineHeight: 24 },
  text70: { fontSize: 16, lineHeight: 24 },
  text80: { fontSize: 14, lineHeight: 20 },
  text90: { fontSize: 12, lineHeight: 16 },
  /** No smaller than `text90`: texts below 12 points are hard to read. */
  text100: { fontSize: 12, lineHeight: 16 },
} as const satisfies Record<string, TextStyle>;

type Size = keyof typeof sizes;
type SizeType = Size | `${Size}${'T' | 'L' | 'R' | 'M' | 'BO' | 'H' | 'BL'}`;

/** `text10` to `text100`, with a letter for the weight (`text70M`), or one of the app's own presets. */
export type TextType = SizeType | keyof typeof appTypographies;

const known = new Map<TextType, Typography>();

/** Every preset lies on `default`: what it leaves open (but for the colour) comes from there. */
export function typographyOf(type: TextType): Typography {
  let typography = known.get(type);
  if (!typography) {
    const size = sizes[/^text\d+/.exec(type)?.[0] as Size];
    const own: Typography | undefined = appTypographies[type as keyof typeof appTypographies];
    typography = { fontFamily: getFontWeightAndroid(type), ...(size ?? { fontSize: fontSizes.md }), ...own };
    known.set(type, typography);
  }
  return typography;
}
