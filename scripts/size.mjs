import './build/checkNode.mjs';

import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

import { needWebApp } from './build/buildWebApp.mjs';
import { installPackages } from './build/installPackages.mjs';

/** The most kilobytes that the browser of a signed-out visitor may load before the first screen. */
const mostAtFirst = 290;

/** `npm run size FOLDER` measures another build. */
const [, , web = 'dist/web'] = process.argv;
if (web === 'dist/web') {
  await installPackages();
  await needWebApp();
}
const folder = join(web, 'js');
const page = readFileSync(join(web, 'index.html'), 'utf8');
const bundles = readdirSync(folder)
  .filter((name) => name.endsWith('.js'))
  .map((name) => ({
    name: name.replace(/-[0-9a-f]{20}\.js$/, ''),
    kilobytes: gzipSync(readFileSync(join(folder, name)), { level: 9 }).length / 1024,
    isFirst: page.includes(name),
  }))
  .sort((one, other) => other.kilobytes - one.kilobytes);

const print = ({ name, kilobytes }) => console.log(`${kilobytes.toFixed(1).padStart(8)} KB  ${name}`);

console.log('Loaded at once (gzip):');
const first = bundles.filter(({ isFirst }) => isFirst);
first.forEach(print);
console.log('Loaded when needed:');
bundles.filter(({ isFirst, kilobytes }) => !isFirst && kilobytes >= 1).forEach(print);

const total = first.reduce((sum, { kilobytes }) => sum + kilobytes, 0);
const isTooMuch = total > mostAtFirst;
console.log(`${isTooMuch ? '✗' : '✓'} First load: ${total.toFixed(1)} KB (at most ${mostAtFirst})`);
process.exitCode = isTooMuch ? 1 : 0;
