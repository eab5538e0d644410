/**
 * Does nothing here; the browser's counterpart handles double clicks of a mouse.
 */
export const keepNewWordsUnmarked = (): void => undefined;
