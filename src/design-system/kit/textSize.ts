/**
 * Sizes in rem: in the browser, texts follow the font size that the user has chosen for all pages, up to `most` pixels
 * where there is no room for more.
 */
export const textSize = (points: number, most?: number) =>
  (most ? `min(${points / 16}rem, ${most}px)` : `${points / 16}rem`) as unknown as number;

/** The width of a box that grows with its text. */
export const textWidth = (points: number) => textSize(points);
