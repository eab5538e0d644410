let scale: number | undefined;

/** How many times larger than usual the user reads all texts. */
export const textScale = (): number =>
  // The scale is read once: each text asks for it, and a computed style is slow.
  (scale ??= parseFloat(getComputedStyle(document.documentElement).fontSize) / 16 || 1);
