/** The skin's colour at each melanin level, from 0 to 40. */
// oxfmt-ignore
export const skinTones = [
  '#fbf2ec', '#f9f2e8', '#f7eddf', '#f9ebe3', '#f7e5d9', '#f5ded0', '#f3d8c6',
  '#f1d1bd', '#efcbb3', '#edc4aa', '#ebbea1', '#e9b797', '#e7b18e', '#e5aa84',
  '#e3a47b', '#e19d71', '#df9768', '#dd905e', '#db8a55', '#d9834b', '#d67d42',
  '#d47639', '#d26f2f', '#cb6a2b', '#c16529', '#b86027', '#ae5b25', '#a55623',
  '#9b5121', '#924c1f', '#89481d', '#7f431b', '#763e19', '#6c3917', '#633415',
  '#592f13', '#502a11', '#46250f', '#3d200d', '#331b0b', '#2a1609',
] as const;

/** The distance between two melanin levels on the slider, which runs from 0 to 100. */
export const sliderStep = 2.5;

/** The melanin level that is shown before the user has chosen one. */
const firstLevel = 6;

/** The melanin level of a profile. Older profiles have a type instead, such as "Type 3", that covers six levels. */
export function initialSkinTone(stored?: string | null): number {
  const level = /[ _]/.test(stored ?? '') ? Number(stored!.at(-1)) * 6 : Number(stored || firstLevel);
  return level in skinTones ? level : firstLevel;
}

/** The skin's Fitzpatrick type, from 1 to 6; each covers seven melanin levels. */
export const fitzpatrickType = (level: number): number => Math.floor(level / 7) + 1;
