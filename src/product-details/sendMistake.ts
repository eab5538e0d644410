import { reportMistake } from '@/server-access/endpoints/products';
import { createOutbox } from '@/server-access/outbox/createOutbox';
import { shownReason } from '@/server-access/shownReason';
import { showActionError, showSuccess } from '@/server-access/toasts/toasts';

import type { mistakeReport } from './mistakeReport';

type Report = ReturnType<typeof mistakeReport>;

const mistakes = createOutbox<Report, unknown>({
  kind: 'mistakes',
  send: reportMistake,
  onSuccess: () => showSuccess(undefined, 'top'),
  onRefusal: (error) => showActionError(shownReason(error)),
});

/**
 * Sends a report about wrong product data through the outbox: its form is closed already, so a failed report is kept
 * and sent later.
 */
export const sendMistake = (report: Report): Promise<unknown> => mistakes.add(report).catch(() => undefined);
