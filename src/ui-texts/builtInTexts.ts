import { controlNames } from './controlNames';
import english from './en.json';
import type { TextTable } from './textTable';

export const EN: TextTable = { ...english, controls: controlNames.en };

/** Spanish travels in a bundle of its own, so that nobody else waits for it. */
export async function loadES(): Promise<TextTable> {
  const spanish = await import('./es.json');
  return { ...spanish.default, controls: controlNames.es };
}
