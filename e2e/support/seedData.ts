import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { spawnServer } from './spawnServer';

let seeded: Promise<string> | undefined;

/**
 * The data folder of a server that has started once, for others to begin with a copy of it: making the catalogue
 * takes several times as long as all the rest of a start. `npm test` makes one for all journeys and names it in
 * SEEDED_DATA.
 */
export function seedData(): Promise<string> {
  if (process.env.SEEDED_DATA) return Promise.resolve(process.env.SEEDED_DATA);
  seeded ??= startOnce();
  return seeded;
}

async function startOnce(): Promise<string> {
  const folder = mkdtempSync(join(tmpdir(), 'velora-seeded-'));
  process.once('exit', () => rmSync(folder, { recursive: true, force: true }));
  const { server } = await spawnServer({ PORT: '0', DATA_DIR: folder });
  const ended = once(server, 'exit');
  // The databases are complete only after the server has closed them.
  server.kill('SIGTERM');
  await ended;
  return folder;
}
