import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

/** What a signed-out visitor's browser loads before the first screen, and the most that it may be. */
const mostAtFirst = 290;

const web = process.argv[2] ?? 'dist/web';
const folder = join(web, 'js');
if (!existsSync(folder)) {
  console.error(
    `There is no built app in ${web}. "npm start" builds it; "npm run size FOLDER" reads another.`,
  );
  process.exit(1);
}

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
