import { asTitle } from './asTitle';

/** What is left of a sentence that speaks to somebody by name when there is no name: "Hello, !" is "Hello!". */
export function withoutName(sentence: string): string {
  const words = sentence
    .replace(/^\s*,\s*/, '')
    .replace(/\s*,\s*(?=[!?.]|$)/, '')
    .trim();
  const opening = /^[¿¡]?/.exec(words)![0];
  return opening + asTitle(words.slice(opening.length));
}
