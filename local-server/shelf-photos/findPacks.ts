import { join } from 'node:path';

import { openWorkerThread } from '../frame/workerThread';
import type { PackTask } from './packThread';
import type { Pack, Recognition } from './recognizePacks';

const thread = openWorkerThread<PackTask, Recognition<Pack>>(join(__dirname, 'packThread.ts'));

/** Every word of a photo against every word of the catalogue: too much to do beside the server's answers. */
export const findPacks = (texts: readonly string[], catalogue: readonly Pack[]): Promise<Recognition<Pack>> =>
  thread.run({ texts, catalogue });
