// Journeys by the names of their files, with whatever else `node --test` understands:
//   npm run test:journeys -- reviews messages --test-name-pattern=bell
import { readdirSync } from 'node:fs';

import { buildWebApp } from './build/buildWebApp.mjs';
import { run } from './build/run.mjs';

const wanted = process.argv.slice(2);
const names = wanted.filter((word) => !word.startsWith('-'));
if (names.length === 0) {
  const known = readdirSync('e2e').flatMap((file) => file.match(/^(\w+)\.e2e\.ts$/)?.[1] ?? []);
  console.error(`Which ones? There are ${known.join(', ')}.`);
  process.exit(1);
}
const options = wanted.filter((word) => word.startsWith('-'));
const files = names.map((name) => `e2e/${name}.e2e.ts`);

const { code, output } = await buildWebApp({ withGallery: true });
if (code !== 0) console.error(output);
else
  ({ code: process.exitCode } = await run(
    process.execPath,
    ['--import', 'tsx', '--test', ...options, ...files],
    { stdio: 'inherit', env: { ...process.env, WEB_DIR: 'dist/gallery' } },
  ));
