import { t } from '@/language/t';

import { alertStore, type AlertButton } from './alertStore';

let lastId = 0;

/** Asks or tells the user something that can't be passed by; without buttons there is one that closes it. */
export function showAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: t('close') }],
): void {
  lastId += 1;
  const alert = { id: lastId, title, message, buttons };
  alertStore.setState(({ alerts }) => ({ alerts: [...alerts, alert] }));
}
