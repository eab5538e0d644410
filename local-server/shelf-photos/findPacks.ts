import { join } from 'node:path';

import { openWorkerThread } from '../frame/workerThread';
import type { Label } from './labelsOf';
import type { PackTask } from './packThread';
import type { Pack, RecognizedPack } from './recognizePacks';

const thread = openWorkerThread<PackTask, RecognizedPack[]>(join(__dirname, 'packThread.ts'));

/** Runs in a worker thread: comparing each word of a photo with each of the catalogue would block the event loop. */
export const findPacks = (labels: readonly Label[], catalogue: readonly Pack[]): Promise<RecognizedPack[]> =>
  thread.run(() => ({ labels, catalogue }));
