/** After so many milliseconds without being seen, a barcode counts as out of view. */
const gone = 1500;
/**
 * After so many milliseconds another barcode counts: with two packs in view, the camera may miss the first one for a
 * moment.
 */
const replaced = 700;

/**
 * Debounce for the camera, which reports a barcode many times a second. Each counts once until it has been out of
 * view, also after the user has closed its product.
 */
export function createBarcodeWatch() {
  let held: string | undefined;
  let seenAt = 0;
  return {
    isNews(code: string, now: number): boolean {
      const isNews = now - seenAt > (code === held ? gone : replaced);
      if (isNews || code === held) {
        held = code;
        seenAt = now;
      }
      return isNews;
    },
    /** Called when the camera starts again, because its pause doesn't mean that the barcode was out of view. */
    resume(now: number): void {
      if (held) seenAt = now;
    },
  };
}
