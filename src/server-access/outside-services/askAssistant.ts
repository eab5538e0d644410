import { i18n } from '@/language/i18n';
import { settings } from '@/platform/settings/settings';

import { streamRequest } from '../httpClient';

/** Milliseconds without a word, after which the connection must have died. */
const patience = 60_000;

/**
 * Asks the assistant's chat. Its answer is a stream of lines, "data: " and a JSON record each; `onText` gets all that
 * has arrived so far, whose last line may still be incomplete.
 */
export const askAssistant = (
  question: { prompt: string; [field: string]: unknown },
  onText: (textSoFar: string) => void,
): Promise<string> =>
  streamRequest(
    {
      method: 'POST',
      url: settings.assistant,
      headers: { Accept: 'text/event-stream', 'Accept-Language': i18n.getState().language },
      body: question,
      timeout: patience,
    },
    onText,
  );
