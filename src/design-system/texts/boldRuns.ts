interface Segment {
  words: string;
  isBold: boolean;
}

/**
 * Splits a text at its runs between double asterisks, which may not span lines. Asterisks without a partner stay in
 * the text. A segment is also bold if the same words stand between asterisks elsewhere.
 */
export function boldRuns(text: unknown): Segment[] {
  if (typeof text !== 'string' || !text) return [];
  const words = text.split(/\*\*([^\n\r\u2028\u2029]+?)\*\*/);
  const runs = new Set(words.filter((_segment, index) => index % 2));
  return words
    .map((segment) => ({ words: segment, isBold: runs.has(segment) }))
    .filter((segment) => segment.words);
}
