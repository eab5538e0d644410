import {
  darkColorScheme,
  darkKitColors,
  type KitToken,
  lightColorScheme,
  lightKitColors,
  type SchemeToken,
} from './colorTokens';
import { palette, type PaletteColor } from './palette';

export type ColorMode = 'light' | 'dark';

/** A token ("$…") follows the colour mode; a palette name is the same colour in both. */
export type ColorToken = SchemeToken | KitToken | PaletteColor;

/**
 * Colours that no box may have as its background: close to the page's in the light mode, but too dark in the dark one.
 * Cards have `$backgroundDefaultLight`, boxes on cards `$backgroundNeutral`, and messages the grounds of `tones`.
 */
type HoleInTheDark =
  | '$white'
  | '$whitish'
  | '$bg'
  | '$backgroundDefault'
  | '$backgroundElevated'
  | '$backgroundSuccessLight'
  | '$backgroundPrimaryLight'
  | '$backgroundWarningLight';

/** The colours that a box may have as its background. */
export type GroundToken = Exclude<ColorToken, HoleInTheDark>;

const colorTables: Record<ColorMode, Record<ColorToken, string>> = {
  light: { ...palette, ...lightKitColors, ...lightColorScheme },
  dark: { ...palette, ...darkKitColors, ...darkColorScheme },
};

export const colorIn = (mode: ColorMode, token: ColorToken): string => colorTables[mode][token];
