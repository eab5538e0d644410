/** In the browser a text's size is told in parts of the size that the user chose for all pages. */
export const textSize = (points: number) => `${points / 16}rem` as unknown as number;
