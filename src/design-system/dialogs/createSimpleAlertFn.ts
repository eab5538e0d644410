import { t } from '@/language/t';

import { showAlert } from '../overlays/showAlert';

interface AlertTexts {
  title: string;
  body: string;
  btn1?: string;
  btn2?: string;
}

/** Asks for confirmation before an action, with the texts of one key. */
export function createSimpleAlertFn(textKey: string, action: () => void): void {
  const texts = t<AlertTexts>(textKey, { returnObjects: true });
  showAlert(texts.title, texts.body, [
    { text: texts.btn1 ?? t('cancel'), style: 'cancel' },
    { text: texts.btn2 ?? t('continue'), onPress: action, isPreferred: true },
  ]);
}
