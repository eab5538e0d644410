import { t } from '@/app-shell/language/t';

import { onLogout } from './accountScope';
import { showActionError } from './toasts/toasts';
import { hideToast, toastStore } from './toasts/toastStore';

const refused = new Map<string, () => unknown>();
onLogout(() => refused.clear());

/**
 * Tells the user that a change has not reached the server, with a button that sends all such changes again. For
 * changes that stay on the screen; `thing` names what is written, and a later write to it takes the offer's place.
 */
export function offerToSendAgain(thing: string, send: () => unknown, reason = t('routines.notSaved')): void {
  refused.set(thing, send);
  // It stays, and must leave the tabs and the button that goes on within reach: at the top.
  showActionError(reason, 'top', { label: t('tryAgain'), onPress: sendAgain });
}

/** The thing has been written meanwhile: there is nothing to offer any more. */
export function withdrawOffer(thing: string): void {
  if (!refused.delete(thing) || refused.size > 0) return;
  for (const { id, action } of toastStore.getState().toasts) if (action?.onPress === sendAgain) hideToast(id);
}

function sendAgain() {
  const writes = [...refused.values()];
  refused.clear();
  for (const send of writes) void send();
}
