import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import type { ServerContext } from './service';

/**
 * When this data folder was first used, in milliseconds. The demo account's past counts back from there; it lies in
 * two databases, and a first start at midnight or a crash between them mustn't set them a day apart.
 */
export function firstStart({ dataDir, now }: ServerContext): number {
  const path = join(dataDir, 'first-start');
  const known = existsSync(path) ? Date.parse(readFileSync(path, 'utf8')) : NaN;
  if (!Number.isNaN(known)) return known;
  const moment = now();
  writeFileSync(path, new Date(moment).toISOString(), { flush: true });
  return moment;
}
