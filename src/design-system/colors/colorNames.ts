import type { PaletteColor } from '@/design-system/colors/palette';

type Shades = readonly [main: string, top: string, bottom: string, left: string];

const usualShades = { light: ['60', '40', '80', '80'], dark: ['5', '1', '10', '20'] } as const;

export const main_colors = ['green.50', 'violet.50', 'yellow.50', 'lightBlue.50'] as const;
export const main_colors_free = ['green', 'violet', 'yellow', 'lightBlue'] as const;

/** The palette colours of a tinted picture and of the edges that fade into it. */
export function generateColorObject(
  group: string,
  mode: string,
  { light, dark }: { light: Shades; dark: Shades } = usualShades,
) {
  const [main, top, bottom, left] = mode === 'light' ? light : dark;
  const shade = (step: string) => `${group}${step}` as PaletteColor;
  return {
    main_color: shade(main),
    fader_top: shade(top),
    fader_bottom: shade(bottom),
    fader_left: shade(left),
  };
}

/** The colour of a list's item by its position: the main colours take turns. */
export const getFollowingColor = (index: number): (typeof main_colors_free)[number] =>
  main_colors_free[index % main_colors_free.length] ?? 'green';
