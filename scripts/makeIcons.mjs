// Writes the icon modules from the Phosphor family and the app's own drawings:  node scripts/makeIcons.mjs && npm run format
import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';

// Not a dependency of the project: the package has nine thousand icons, of which a few dozen are needed now and then.
const fetched = mkdtempSync(join(tmpdir(), 'velora-icons-'));
process.once('exit', () => rmSync(fetched, { recursive: true, force: true }));
execFileSync(
  'npm',
  ['install', '--no-audit', '--no-fund', '--prefix', fetched, '@phosphor-icons/core@2.1.1'],
  {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  },
);
const family = pathToFileURL(join(fetched, 'node_modules/@phosphor-icons/core/assets/'));
const target = new URL('../src/assets/icons/', import.meta.url);
const drawn = JSON.parse(readFileSync(new URL('drawn.json', target), 'utf8'));
const { regular, filled, properties, first, tours } = JSON.parse(
  readFileSync(new URL('names.json', target), 'utf8'),
);

function pathOf(variant, name) {
  if (drawn[name]) return drawn[name];
  const file = variant === 'fill' ? `fill/${name}-fill.svg` : `regular/${name}.svg`;
  const svg = readFileSync(new URL(file, family), 'utf8');
  return [...svg.matchAll(/ d="([^"]+)"/g)].map(([, path]) => path).join('');
}

function write(name, comment, variant, entries, folder = target) {
  const rows = entries.map(([icon, source]) => `  '${icon}': '${pathOf(variant, source)}',`);
  const text = `// Written by scripts/makeIcons.mjs.\n\n/** ${comment} */\nexport const ${name} = {\n${rows.join('\n')}\n} as const;\n`;
  writeFileSync(new URL(`${name}.ts`, folder), text);
}

const all = Object.entries(regular);
write(
  'firstIcons',
  'Icons of the first screens.',
  'regular',
  all.filter(([name]) => first.includes(name)),
);
write(
  'laterIcons',
  'Icons that are loaded after the first screen.',
  'regular',
  all.filter(([name]) => !first.includes(name)),
);
write(
  'filledIcons',
  'Filled variants of icons, loaded after the first screen.',
  'fill',
  Object.entries(filled),
);
write(
  'propertyIcons',
  'Icons for the properties of ingredients, loaded with the first ingredient that is opened.',
  'regular',
  Object.entries(properties),
);
write(
  'tourIcons',
  "The icons in the pictures of the app's tours.",
  'fill',
  tours.map((name) => [name, name]),
  new URL('../local-server/pictures/', import.meta.url),
);
