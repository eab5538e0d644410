import { readdirSync } from 'node:fs';
import { createRequire } from 'node:module';

// The server starts threads and loads parts of itself later: all of them must find its TypeScript.
import 'tsx';

const load = createRequire(import.meta.url);
const subjects = readdirSync(new URL('./bench/', import.meta.url)).filter((name) =>
  name.endsWith('.bench.ts'),
);

/** Each subject's `bench()` gives rows of what, milliseconds or megabytes, and the most allowed. */
let isTooSlow = false;
for (const file of subjects.sort()) {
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
