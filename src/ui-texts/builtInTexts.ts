import { controlNames } from './controlNames';
import first from './firstTexts.json';
import type { TextTable } from './textTable';

/** The texts that are seen before the sign-in, and those of loaders and messages. */
export const firstTexts: Record<'en' | 'es', TextTable> = {
  en: { ...first.en, controls: controlNames.en },
  es: { ...first.es, controls: controlNames.es },
};

/** The whole tables travel in bundles of their own, so that the first screen doesn't wait for them. */
export async function loadEN(): Promise<TextTable> {
  const english = await import('./en.json');
  return { ...english.default, controls: controlNames.en };
}

export async function loadES(): Promise<TextTable> {
  const spanish = await import('./es.json');
  return { ...spanish.default, controls: controlNames.es };
}
