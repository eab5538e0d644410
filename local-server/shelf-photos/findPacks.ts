import { join } from 'node:path';

import { openWorkerThread } from '../frame/workerThread';
import type { Label } from './labelsOf';
import type { PackTask } from './packThread';
import type { Pack, RecognizedPack } from './recognizePacks';

const thread = openWorkerThread<PackTask, RecognizedPack[]>(join(__dirname, 'packThread.ts'));

/** Every word of a photo against every word of the catalogue: too much to do beside the server's answers. */
export const findPacks = (labels: readonly Label[], catalogue: readonly Pack[]): Promise<RecognizedPack[]> =>
  thread.run(() => ({ labels, catalogue }));
