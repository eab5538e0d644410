import type { ScreenMetrics } from '@/platform/device/screen';

/** Height of a product row in search results and in the history of viewed products. */
export const CARD_H = 90;

/** Height of a product row in saved lists and comparisons. */
export const CARD_H_item = 110;

export const IMG_H = 50;
export const BADGE_H = 30;
export const titleSize = 19;
export const nameSize = 60;

/** Widths of product pictures that follow the window. */
export const pictureSizes = ({ width_home }: ScreenMetrics) => ({
  imgSize: width_home * 0.39,
  imgSize_half: (width_home * 0.39) / 2,
  IMG_PREV: width_home / 2.3,
});
