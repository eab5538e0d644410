import './build/checkNode.mjs';

import { readdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';

import { needWebApp } from './build/buildWebApp.mjs';
import { installPackages } from './build/installPackages.mjs';

process.chdir(dirname(dirname(fileURLToPath(import.meta.url))));
await installPackages({ withTools: true });
if (!process.env.WEB_DIR) await needWebApp();

// Lets the whole process read TypeScript, because the server loads parts of itself and starts workers later.
await import('tsx');

const load = createRequire(import.meta.url);
const subjects = readdirSync(new URL('./bench/', import.meta.url)).filter((name) =>
  name.endsWith('.bench.ts'),
);

let isTooSlow = false;
for (const file of subjects.sort()) {
  // Each row names what was measured, the milliseconds or megabytes, and the most that is allowed.
  const { bench } = load(`./bench/${file}`);
  for (const { what, milliseconds, megabytes, atMost } of await bench()) {
    const value = milliseconds ?? megabytes;
    const isTooMuch = value > atMost;
    isTooSlow ||= isTooMuch;
    const unit = milliseconds === undefined ? 'MB' : 'ms';
    console.log(`${isTooMuch ? '✗' : '✓'} ${what}: ${value.toFixed(2)} ${unit} (at most ${atMost})`);
  }
}
process.exitCode = isTooSlow ? 1 : 0;
