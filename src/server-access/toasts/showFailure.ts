import { statusOf } from '../httpClient';
import { shownReason } from '../shownReason';
import { showActionError } from './toasts';

/** Tells the user why a request failed: in the server's words, or else with the status as the reference. */
export const showFailure = (error: unknown): void => showActionError(shownReason(error) ?? statusOf(error));
