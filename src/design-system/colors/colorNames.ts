export const main_colors_free = ['green', 'violet', 'yellow', 'lightBlue'] as const;

/** Green, violet, yellow, light blue, and again. */
export const getFollowingColor = (index: number): (typeof main_colors_free)[number] =>
  main_colors_free[index % main_colors_free.length] ?? 'green';
