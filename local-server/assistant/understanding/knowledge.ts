import { join } from 'node:path';

import { openWorkerThread } from '../../frame/workerThread';
import { learn, type Learned } from './learn';
import { dangers, everyday, examplesOf, people } from './questions';

interface Knowledge {
  subjects: Learned;
  people: Learned;
}

export const learnAll = (): Knowledge => ({
  // Dangers and everyday topics are learned as one: what sounds a little like a danger, but more like an everyday
  // question, is none.
  subjects: learn([
    ...examplesOf(dangers),
    ...examplesOf(everyday),
    ...examplesOf(people.filter(({ name }) => name !== 'nobody')),
  ]),
  people: learn([...examplesOf(people), ...examplesOf(everyday).map(([text]) => [text, 'nobody'] as const)]),
});

let learned: Knowledge | undefined;

/** What the examples teach, learned on the spot unless `learnInThread` has finished. */
export const knowledge = (): Knowledge => (learned ??= learnAll());

const thread = openWorkerThread<undefined, Knowledge>(join(__dirname, 'learningThread.ts'));
let learning: Promise<void> | undefined;

/** Learning takes seconds of processor time, which would block the event loop for everybody. */
export const learnInThread = (): Promise<void> =>
  (learning ??= thread
    .run(() => undefined)
    .then(
      (result) => void (learned = result),
      // Without the thread, `knowledge` learns when it is asked.
      () => undefined,
    ));
