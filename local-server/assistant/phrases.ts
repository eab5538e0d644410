/** Phrases as `asksFor` takes them, as a pattern: "mole, freckle*" finds whole words, and a "*" any ending. */
const patternOf = (phrases: string) =>
  `(?:${phrases
    .trim()
    .split(/,\s+/)
    .map((phrase) => phrase.replace(/\*$/, '\\S*'))
    .join('|')})`;

/** Whether the second follows the first, with few words between them. */
export function follows(text: string, first: string, second: string, between: number): boolean {
  return new RegExp(` ${patternOf(first)}(?: \\S+){0,${between}} ${patternOf(second)} `).test(text);
}
