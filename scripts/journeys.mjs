// What users do, in a real browser:  node --import tsx scripts/journeys.mjs
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { run } from 'node:test';
import { spec as Report } from 'node:test/reporters';

const begun = mkdtempSync(join(tmpdir(), 'velora-journeys-'));
process.on('exit', () => rmSync(begun, { recursive: true, force: true }));
process.env.BEGUN_JOURNEYS = begun;

/** Each has a browser, and takes the next journey when it has ended one. */
const processes = 8;
const files = Array.from({ length: processes }, () => 'e2e/support/shareJourneys.ts');
// One that has ended must not wait for what its servers may have left open.
run({ files, concurrency: processes, forceExit: true })
  .on('test:fail', () => (process.exitCode = 1))
  .compose(new Report())
  .pipe(process.stdout);
