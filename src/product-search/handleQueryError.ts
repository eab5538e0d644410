import { showServerError } from '@/server-access/toasts/toasts';

/** Tells the user that the search failed. The error's own form can hold the search key, so only its words show. */
export function handleQueryError(error: unknown) {
  const message = error instanceof Error ? error.message : undefined;
  // A request that got no answer names the address it went to.
  if (message) showServerError(message.replace(/ to https?:\/\/\S+/, ''));
}
