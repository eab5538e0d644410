import { createServer, type ServerResponse } from 'node:http';

import type { Page } from '@playwright/test';

export type AnswerByHand = ReturnType<typeof writerOf>;

const writerOf = (response: ServerResponse) => ({
  /** Writes a raw chunk of the event stream, which may end in the middle of an event. */
  raw: (text: string) => response.write(text),
  piece: (content: string) => response.write(`data: ${JSON.stringify({ type: 'response', content })}\n\n`),
  end: () => response.end(),
  breakOff: () => response.destroy(),
});

/** Replaces the assistant for this page: `onQuestion` is called for each question and writes the answer. */
export async function answerByHand(page: Page, onQuestion: (answer: AnswerByHand) => void) {
  const server = createServer((_, response) => {
    response.writeHead(200, { 'content-type': 'text/event-stream' }).flushHeaders();
    onQuestion(writerOf(response));
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const address = server.address();
  if (!address || typeof address === 'string') throw new Error('The assistant has no port');
  await page.route('**/assistant', (route) => route.continue({ url: `http://127.0.0.1:${address.port}` }));
  page.context().once('close', () => {
    server.closeAllConnections();
    server.close();
  });
}
