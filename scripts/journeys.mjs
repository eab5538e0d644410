// What users do, in a real browser:  node --import tsx scripts/journeys.mjs
import { readdirSync, readFileSync } from 'node:fs';
import { run } from 'node:test';
import { spec as Report } from 'node:test/reporters';

const files = readdirSync('e2e')
  .filter((name) => name.endsWith('.e2e.ts'))
  .map((name) => `e2e/${name}`);
const journeysIn = (file) => readFileSync(file, 'utf8').match(/\bjourney\(/g)?.length ?? 0;

// The longest first, or the others wait for it at the end.
files.sort((one, other) => journeysIn(other) - journeysIn(one));
// A file that has ended must not wait for what its server may have left open.
run({ files, concurrency: 8, forceExit: true })
  .on('test:fail', () => (process.exitCode = 1))
  .compose(new Report())
  .pipe(process.stdout);
