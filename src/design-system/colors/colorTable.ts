import { darkColorScheme, lightColorScheme, type SchemeToken } from '../tokens/colorSchemes';
import { darkKitColors, lightKitColors, type KitToken } from '../tokens/kitColors';
import { palette, type PaletteColor } from '../tokens/palette';

export type ColorMode = 'light' | 'dark';

/** A token ("$…") follows the colour mode; a palette name is the same colour in both. */
export type ColorToken = SchemeToken | KitToken | PaletteColor;

/**
 * Grounds that are a shade lighter or darker than the page by day and black holes in it in the dark. Cards have
 * `$backgroundDefaultLight`, what lies on them `$backgroundNeutral`, and messages the grounds of `tones`.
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

/** What a box may stand on. */
export type GroundToken = Exclude<ColorToken, HoleInTheDark>;

const colorTables: Record<ColorMode, Record<ColorToken, string>> = {
  light: { ...palette, ...lightKitColors, ...lightColorScheme },
  dark: { ...palette, ...darkKitColors, ...darkColorScheme },
};

export const colorIn = (mode: ColorMode, token: ColorToken): string => colorTables[mode][token];
