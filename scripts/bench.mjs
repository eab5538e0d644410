import { readdirSync } from 'node:fs';

import { require as load } from 'tsx/cjs/api';

/** Runs every subject of scripts/bench; its `bench()` gives rows of what, milliseconds and the most allowed. */
let isTooSlow = false;
for (const file of readdirSync(new URL('./bench/', import.meta.url)).sort()) {
  const { bench } = load(`./bench/${file}`, import.meta.url);
  for (const { what, milliseconds, atMost } of await bench()) {
    const isLate = milliseconds > atMost;
    isTooSlow ||= isLate;
    console.log(`${isLate ? '✗' : '✓'} ${what}: ${milliseconds.toFixed(2)} ms (at most ${atMost})`);
  }
}
process.exitCode = isTooSlow ? 1 : 0;
