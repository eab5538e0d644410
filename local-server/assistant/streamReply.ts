import { Readable } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';

import type { Reply } from './reply';

/** The pace of an answer is some thirty words a second: quick to read, and seen to arrive. */
const [pieceBytes, pieceMilliseconds] = [180, 25];

/** An answer is sent as plain text, or with its suggestions and filters as a block of JSON. */
function piecesOf({ response, thinking, suggestions, filters }: Reply): string[] {
  const inWords = (text: string) => text.match(/\s*\S+\s*/g) ?? [];
  if (!suggestions && !filters) return inWords(response);
  const record = { response, thinking, 'follow-up suggestions': suggestions, filters };
  return ['```json', ...inWords(JSON.stringify(record)), '\n```'];
}

/** Server-sent events in pieces that end anywhere, within lines and letters too, as on a real network. */
export function streamReply(threadId: string, reply: Reply): Readable {
  const events = [
    { type: 'thread_id', content: threadId },
    ...piecesOf(reply).map((content) => ({ type: 'response', content })),
  ];
  const lines = [...events.map((event) => JSON.stringify(event)), '[DONE]'].map(
    (line) => `data: ${line}\n\n`,
  );
  const bytes = Buffer.from(lines.join(''));
  return Readable.from(
    (async function* write() {
      for (let at = 0; at < bytes.length; at += pieceBytes) {
        yield bytes.subarray(at, at + pieceBytes);
        await wait(pieceMilliseconds);
      }
    })(),
  );
}
