import { createRequire } from 'node:module';

import 'tsx/cjs';

const require = createRequire(import.meta.url);

// Prices are shown in the currency of the device, and only a phone or a browser can tell it.
const locale = require.resolve('expo-localization');
require.cache[locale] = { id: locale, filename: locale, loaded: true, exports: { getLocales: () => [] } };

const { createCatalogue } = require('../local-server/catalogue/createCatalogue.ts');
const { countShelves, fewestProducts } = require('../local-server/shelves/countShelves.ts');

/** Says for each place that offers products how many the least lucky person finds there. */
const shelves = countShelves(createCatalogue());
console.log('place         fewest  people  shelf');
for (const { place, name, people, fewest, disappointed } of shelves) {
  const mark = disappointed.length > 0 ? '✗' : '✓';
  console.log(
    `${mark} ${place.padEnd(13)}${String(fewest).padStart(5)}${String(people).padStart(8)}  ${name}`,
  );
  for (const who of disappointed) console.log(`${' '.repeat(31)}${who}`);
}
const thin = shelves.filter(({ disappointed }) => disappointed.length > 0).length;
console.log(
  thin > 0
    ? `${thin} of ${shelves.length} shelves hold fewer than ${fewestProducts} products for somebody.`
    : `All ${shelves.length} shelves hold at least ${fewestProducts} products for everybody.`,
);
process.exitCode = thin > 0 ? 1 : 0;
