import { reportMistake } from '@/server-access/endpoints/products';
import { createOutbox } from '@/server-access/outbox/createOutbox';
import { showFailure } from '@/server-access/toasts/showFailure';
import { showSuccess } from '@/server-access/toasts/toasts';

import type { mistakeReport } from './mistakeReport';

type Report = ReturnType<typeof mistakeReport>;

const mistakes = createOutbox<Report, unknown>({
  kind: 'mistakes',
  send: reportMistake,
  onSuccess: () => showSuccess(undefined, 'top'),
  onRefusal: showFailure,
});

/**
 * Sends a report about wrong product data through the outbox: its form is closed already, so a failed report is kept
 * and sent later.
 */
export const sendMistake = (report: Report): Promise<unknown> => mistakes.add(report).catch(() => undefined);
