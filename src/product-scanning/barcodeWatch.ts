/** A code that wasn't seen for that many milliseconds has left the camera's view. */
const gone = 1500;
/** With two packs in view the camera may miss the first one once; it stays the one that counts. */
const replaced = 700;

/**
 * Tells of which reports of the camera are news. A camera reports a code many times a second: it counts once, also
 * after the user has closed what it led to, until it has been out of view.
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
    /** The camera was off, and begins to look again. */
    resume(now: number): void {
      if (held) seenAt = now;
    },
  };
}
