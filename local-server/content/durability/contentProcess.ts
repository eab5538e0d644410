import { openHttpServer } from '../../frame/httpServer';
import { createContentService } from '../contentService';

/** The content server in a process of its own, so that a test can kill it: `tsx contentProcess.ts <data folder>`. */
async function start(dataDir: string) {
  const context = { dataDir, now: Date.now, log: console.error };
  const services = [createContentService(context)];
  const { port } = await openHttpServer({ services });
  console.log(port);
}

void start(process.argv[2]!);
