interface Segment {
  words: string;
  isBold: boolean;
}

/**
 * Cuts a text at its runs between double asterisks. A run stays on one line; a lone pair stays in the text; and
 * the words of a run are bold wherever they make up a whole segment.
 */
export function boldRuns(text: unknown): Segment[] {
  if (typeof text !== 'string' || !text) return [];
  const words = text.split(/\*\*([^\n\r\u2028\u2029]+?)\*\*/);
  const runs = new Set(words.filter((_segment, index) => index % 2));
  return words
    .map((segment) => ({ words: segment, isBold: runs.has(segment) }))
    .filter((segment) => segment.words);
}
