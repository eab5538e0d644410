import { forSameAccount } from '@/server-access/accountScope';
import { reportMistake } from '@/server-access/endpoints/products';
import { shownReason } from '@/server-access/shownReason';
import { offerToSendAgain, withdrawOffer } from '@/server-access/refusedWrites';
import { showSuccess } from '@/server-access/toasts/toasts';

import type { mistakeReport } from './mistakeReport';

/** Sends a report whose form is closed already: one that fails can be sent again with a press. */
export async function sendMistake(report: ReturnType<typeof mistakeReport>): Promise<void> {
  const offer = `mistake in product ${report.product_id}`;
  try {
    await forSameAccount(reportMistake(report));
    withdrawOffer(offer);
    showSuccess(undefined, 'top');
  } catch (error) {
    offerToSendAgain(offer, () => sendMistake(report), shownReason(error));
  }
}
