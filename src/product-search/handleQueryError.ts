import { showServerError } from '@/server-access/toasts/toasts';

/**
 * Tells the user that the search failed, by the error's message alone: the whole error could contain the search key.
 */
export function handleQueryError(error: unknown) {
  const message = error instanceof Error ? error.message : undefined;
  // Without a connection, the message contains the server's address, which means nothing to users.
  if (message) showServerError(message.replace(/ to https?:\/\/\S+/, ''));
}
