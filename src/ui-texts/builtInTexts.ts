import english from './en.json';
import type { TextTable } from './textTable';

export const EN: TextTable = english;

/** Spanish travels in a bundle of its own, so that nobody else waits for it. */
export async function loadES(): Promise<TextTable> {
  const spanish = await import('./es.json');
  return spanish.default;
}
