import { darkColorScheme, lightColorScheme, type SchemeToken } from '../tokens/colorSchemes';
import { darkKitColors, lightKitColors, type KitToken } from '../tokens/kitColors';
import { palette, type PaletteColor } from '../tokens/palette';

export type ColorMode = 'light' | 'dark';

/** A token ("$…") follows the colour mode; a palette name is the same colour in both. */
export type ColorToken = SchemeToken | KitToken | PaletteColor;

const colorTables: Record<ColorMode, Record<ColorToken, string>> = {
  light: { ...palette, ...lightKitColors, ...lightColorScheme },
  dark: { ...palette, ...darkKitColors, ...darkColorScheme },
};

export const colorIn = (mode: ColorMode, token: ColorToken): string => colorTables[mode][token];
