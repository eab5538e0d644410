/** Sizes in rem: in the browser, texts follow the font size that the user has chosen for all pages. */
export const textSize = (points: number) => `${points / 16}rem` as unknown as number;
