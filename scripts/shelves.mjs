import './build/checkNode.mjs';

import { createRequire } from 'node:module';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';

import { installPackages } from './build/installPackages.mjs';
import { writeFirstTexts } from './build/writeFirstTexts.mjs';

process.chdir(dirname(dirname(fileURLToPath(import.meta.url))));
await installPackages();
// Generates the texts of the first load, which a fresh clone doesn't have yet.
writeFirstTexts();

// Lets Node.js read the server's TypeScript.
await import('tsx/cjs');

const require = createRequire(import.meta.url);

// Prices are shown in the currency of the device, and only a phone or a browser can tell it.
const locale = require.resolve('expo-localization');
require.cache[locale] = { id: locale, filename: locale, loaded: true, exports: { getLocales: () => [] } };

const { createCatalogue } = require('../local-server/catalogue/createCatalogue.ts');
const { countShelves, fewestProducts } = require('../local-server/shelves/countShelves.ts');

/** Says for each place that offers products how many the least lucky person finds there, and what harms somebody. */
const shelves = countShelves(createCatalogue());
console.log('place         fewest  people  shelf');
const isBad = ({ disappointed, wrong }) => disappointed.length + wrong.length > 0;
for (const shelf of shelves) {
  const { place, name, people, fewest, disappointed, wrong } = shelf;
  const mark = isBad(shelf) ? '✗' : '✓';
  console.log(
    `${mark} ${place.padEnd(13)}${String(fewest).padStart(5)}${String(people).padStart(8)}  ${name}`,
  );
  for (const who of [...disappointed, ...wrong]) console.log(`${' '.repeat(31)}${who}`);
}
const bad = shelves.filter(isBad).length;
console.log(
  bad > 0
    ? `${bad} of ${shelves.length} shelves hold fewer than ${fewestProducts} products for somebody, or one that harms.`
    : `No product on any of ${shelves.length} shelves harms, and everybody finds ${fewestProducts} or more; fewer only where an advice names one ingredient, and for who avoids a common ingredient.`,
);
process.exitCode = bad > 0 ? 1 : 0;
