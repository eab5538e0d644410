import { t } from '@/language/t';

import { onLogout } from './accountScope';
import { allTurnsTaken } from './inTurn';
import { showActionError } from './toasts/toasts';
import { hideToast, toastStore } from './toasts/toastStore';

const refused = new Map<string, () => unknown>();
onLogout(() => {
  refused.clear();
  hideOffer();
});

/**
 * Tells the user that a change has not reached the server, with a button that sends all such changes again. For
 * changes that stay on the screen; `thing` names what is written, and a later write to it takes the offer's place.
 */
export function offerToSendAgain(thing: string, send: () => unknown, reason = t('routines.notSaved')): void {
  refused.set(thing, send);
  showActionError(reason, 'top', { label: t('tryAgain'), onPress: sendAgain });
}

/** Hides the offer to send a change again, once it was saved after all. */
export function withdrawOffer(thing: string): void {
  if (refused.delete(thing) && refused.size === 0) hideOffer();
}

function hideOffer() {
  for (const { id, action } of toastStore.getState().toasts) if (action?.onPress === sendAgain) hideToast(id);
}

async function sendAgain(): Promise<void> {
  const writes = [...refused.values()];
  refused.clear();
  hideOffer();
  await Promise.allSettled(writes.map(async (send) => send()));
}

const waiting = new Set<() => Promise<unknown>>();

/** Registers a function that sends the writes waiting on the device, and rejects when some of them stay unsent. */
export function sendBeforeLogout(sendWaiting: () => Promise<unknown>): void {
  waiting.add(sendWaiting);
}

/** Sends all waiting writes, and the refused ones once more. False when some of them are still not saved. */
export async function sendEverything(): Promise<boolean> {
  const sent = await Promise.allSettled([...[...waiting].map((send) => send()), sendAgain()]);
  await allTurnsTaken();
  return refused.size === 0 && sent.every(({ status }) => status === 'fulfilled');
}
