import { loadOnce } from '@/platform/loading/loadOnce';
import { loadEN, loadES } from '@/ui-texts/builtInTexts';

import { addTexts, i18n } from './i18n';

/**
 * Brings the texts that the first load leaves out. The app behind the sign-in waits for them: without them its
 * screens would show keys.
 */
export const loadAllTexts = loadOnce(async () => {
  const isSpanish = i18n.getState().language === 'es';
  const [english, spanish] = await Promise.all([loadEN(), isSpanish ? loadES() : undefined]);
  addTexts('en', english);
  if (spanish) addTexts('es', spanish);
});
