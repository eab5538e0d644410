import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const tables = 'src/ui-texts';
const target = `${tables}/firstTexts.json`;

/** These files are part of the first load, but their texts are only shown after the sign-in. */
const isSeenLater = (file) => /\/routes\.ts$|^src\/(account\/(?!session\/)|product-|ui-texts)/.test(file);

const isCode = (file) => /\.tsx?$/.test(file);

const read = (file) => readFileSync(file, 'utf8');

/** All files that the first load holds: what index.ts imports, and what these import, without their `import()`. */
function firstFiles(file = 'index.ts', found = new Set()) {
  if (found.has(file)) return found;
  found.add(file);
  if (!isCode(file)) return found;
  for (const [, name] of read(file).matchAll(
    /^(?:import|export)\s(?!type\b)(?:[^'";]*?from )?'((?:@\/|\.)[^']*)'/gm,
  )) {
    const path = name.startsWith('@/') ? join('src', name.slice(2)) : join(dirname(file), name);
    const imported = ['', '.ts', '.tsx', '/index.ts']
      .map((ending) => path + ending)
      .find((each) => /\.\w+$/.test(each) && existsSync(each));
    if (imported) firstFiles(imported, found);
  }
  return found;
}

/** The text keys in a source file: 'registration.login', or `loaders.${kind}` for a whole group. */
function keysIn(text) {
  return [...text.matchAll(/'([a-zA-Z]\w*(?:\.\w+)*)'|`([a-zA-Z]\w*(?:\.\w+)*)\.\$\{/g)].map(
    ([, key, group]) => ({
      path: (key ?? group).split('.'),
      isGroup: Boolean(group),
    }),
  );
}

function pick(table, wanted) {
  const picked = {};
  for (const { path, isGroup } of wanted) {
    const groups = path.slice(0, -1);
    const members = groups.reduce(
      (group, name) => (group && Object.hasOwn(group, name) ? group[name] : undefined),
      table,
    );
    for (const name of [path.at(-1), `${path.at(-1)}_one`, `${path.at(-1)}_other`]) {
      const text = members && Object.hasOwn(members, name) ? members[name] : undefined;
      if (typeof text !== 'string' && !(text && isGroup)) continue;
      groups.reduce((group, each) => (group[each] ??= {}), picked)[name] = text;
    }
  }
  return picked;
}

/** Writes the subset of the text tables that is needed before the sign-in; the rest is loaded later. */
export function writeFirstTexts() {
  const files = [...firstFiles()].filter((file) => isCode(file) && !isSeenLater(file));
  const wanted = files.flatMap((file) => keysIn(read(file)));
  const texts = ['en', 'es'].map((language) => [
    language,
    pick(JSON.parse(read(`${tables}/${language}.json`)), wanted),
  ]);
  const content = `${JSON.stringify(Object.fromEntries(texts), null, 2)}\n`;
  if (!existsSync(target) || read(target) !== content) writeFileSync(target, content);
}
