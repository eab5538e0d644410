import { createServer, type ServerResponse } from 'node:http';

import type { Page } from 'playwright-core';

export type AnswerByHand = ReturnType<typeof writerOf>;

const writerOf = (response: ServerResponse) => ({
  /** As it goes over the line, cut anywhere. */
  raw: (text: string) => response.write(text),
  piece: (content: string) => response.write(`data: ${JSON.stringify({ type: 'response', content })}\n\n`),
  end: () => response.end(),
  breakOff: () => response.destroy(),
});

/** Takes the place of the assistant on this page: each question is handed over, and its answer ends when told to. */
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
