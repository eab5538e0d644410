import { Readable } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';

import type { Reply } from './reply';

/** Some thirty words a second: quick to read, and seen to arrive. */
const [pieceBytes, pieceMilliseconds] = [180, 25];

/** A plain answer comes as it is; one with extras as a block of JSON, in which they follow the text. */
function piecesOf({ response, thinking, suggestions, filters }: Reply): string[] {
  const inWords = (text: string) => text.match(/\s*\S+\s*/g) ?? [];
  if (!suggestions && !filters) return inWords(response);
  const record = { response, thinking, 'follow-up suggestions': suggestions, filters };
  return ['```json', ...inWords(JSON.stringify(record)), '\n```'];
}

/** An answer while it is being written. The network cuts it anywhere, within lines and letters too. */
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
