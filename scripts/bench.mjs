import { readdirSync } from 'node:fs';

import { require as load } from 'tsx/cjs/api';

const subjects = readdirSync(new URL('./bench/', import.meta.url)).filter((name) =>
  name.endsWith('.bench.ts'),
);

/** Each subject's `bench()` gives rows of what, milliseconds or megabytes, and the most allowed. */
let isTooSlow = false;
for (const file of subjects.sort()) {
  const { bench } = load(`./bench/${file}`, import.meta.url);
  for (const { what, milliseconds, megabytes, atMost } of await bench()) {
    const value = milliseconds ?? megabytes;
    const isTooMuch = value > atMost;
    isTooSlow ||= isTooMuch;
    const unit = milliseconds === undefined ? 'MB' : 'ms';
    console.log(`${isTooMuch ? '✗' : '✓'} ${what}: ${value.toFixed(2)} ${unit} (at most ${atMost})`);
  }
}
process.exitCode = isTooSlow ? 1 : 0;
