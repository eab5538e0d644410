import { setImmediate as nextRound } from 'node:timers/promises';

import type { ServerRequest } from '../frame/service';
import { createSearchIndexes } from '../search/searchIndexes';
import { createAssistant } from './assistantService';

test('while many ask at once, each round of the event loop answers one of them, so that others get their turn', async () => {
  const ask = createAssistant(createSearchIndexes());
  const question: Partial<ServerRequest> = {
    method: 'POST',
    headers: {},
    body: () => Promise.resolve(Buffer.alloc(0)),
    json: () => Promise.resolve({ prompt: 'hello' }),
  };
  const answers: unknown[] = [];
  for (let people = 20; people > 0; people -= 1) {
    void ask(question as ServerRequest).then((answer) => answers.push(answer));
  }
  for (let before = 0; answers.length < 20; before = answers.length) {
    await nextRound();
    expect(answers.length - before).toBeLessThanOrEqual(1);
  }
});
