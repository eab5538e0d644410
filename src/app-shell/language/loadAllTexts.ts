import { loadEN, loadES } from '@/ui-texts/builtInTexts';

import { addTexts, i18n } from './i18n';

let arriving: Promise<void> | undefined;

async function addAll(): Promise<void> {
  const isSpanish = i18n.getState().language === 'es';
  const [english, spanish] = await Promise.all([loadEN(), isSpanish ? loadES() : undefined]);
  addTexts('en', english);
  if (spanish) addTexts('es', spanish);
}

/**
 * Brings the texts that the first load leaves out. The app behind the sign-in waits for them: without them its
 * screens would show keys.
 */
export function loadAllTexts(): Promise<void> {
  arriving ??= addAll().catch((error: unknown) => {
    arriving = undefined;
    throw error;
  });
  return arriving;
}
