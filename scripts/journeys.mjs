// What users do, in a real browser:  node --import tsx scripts/journeys.mjs
import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { run } from 'node:test';
import { spec as Report } from 'node:test/reporters';

const files = readdirSync('e2e')
  .filter((name) => name.endsWith('.e2e.ts'))
  .map((name) => `e2e/${name}`);
const journeysIn = (file) => readFileSync(file, 'utf8').match(/\bjourney\(/g)?.length ?? 0;

// The longest first, or the others wait for it at the end.
files.sort((one, other) => journeysIn(other) - journeysIn(one));
process.env.JOURNEY_FILES = files.join(' ');
process.env.TAKEN_FILES = mkdtempSync(join(tmpdir(), 'velora-journeys-'));
process.on('exit', () => rmSync(process.env.TAKEN_FILES, { recursive: true, force: true }));

const lanes = Array(8).fill('e2e/support/journeyLane.ts');
run({ files: lanes, concurrency: lanes.length })
  .on('test:fail', () => (process.exitCode = 1))
  .compose(new Report())
  .pipe(process.stdout);
