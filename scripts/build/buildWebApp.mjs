import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { makeSmall } from './makeSmall.mjs';
import { writeFirstTexts } from './writeFirstTexts.mjs';

const sources = ['app.json', 'index.ts', 'package-lock.json', 'public', 'scripts/build', 'src'];

/**
 * Builds the browser app into dist/web, unless it already stands there built from these very sources. The one
 * that also holds the gallery of components goes into dist/gallery.
 */
export async function buildWebApp({
  withGallery = false,
  target = withGallery ? 'dist/gallery' : 'dist/web',
} = {}) {
  const stamp = join(target, '.sources');
  writeFirstTexts();
  const version = hashOfSources();
  const stampOf = (folder) => `${version} ${bytesIn(folder)}`;
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === stampOf(target)) return { code: 0, output: '' };

  console.log('Building the app…');
  // Built in a temporary folder and then renamed: a build that fails leaves the old app working.
  const draft = `${target}-${process.pid}`;
  const removeDraft = () => rmSync(draft, { recursive: true, force: true });
  // Removes the temporary folder also when the process is stopped during the build.
  process.once('exit', removeDraft);
  try {
    // Imported here, because on a fresh clone this file is loaded before packages are installed.
    const { bundle } = await import('./bundle.mjs');
    await bundle(draft, { withGallery });
    await makeSmall(filesIn(draft));
    writeFileSync(join(draft, '.sources'), stampOf(draft));
    rmSync(target, { recursive: true, force: true });
    renameSync(draft, target);
    return { code: 0, output: '' };
  } catch (error) {
    return { code: 1, output: `${error.stack}\n` };
  } finally {
    removeDraft();
  }
}

/** Builds the app for a command that can't go on without it: a failure ends the process. */
export async function needWebApp(target) {
  const { code, output } = await buildWebApp({ target });
  if (code === 0) return;
  console.error(`${output}\nThe app could not be built.`);
  process.exit(1);
}

function hashOfSources() {
  const hash = createHash('sha256');
  for (const file of sources.flatMap(filesIn)) {
    if (/\.test\.tsx?$/.test(file)) continue;
    hash.update(file).update('\0').update(readFileSync(file));
  }
  for (const name of Object.keys(process.env).sort()) {
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${process.env[name]}\0`);
  }
  return hash.digest('hex');
}

/** The size of the built files, which shows whether some were deleted, or left empty by a power cut. */
const bytesIn = (folder) =>
  filesIn(folder)
    .filter((file) => !file.endsWith('.sources'))
    .reduce((sum, file) => sum + statSync(file).size, 0);

function filesIn(path) {
  const facts = statSync(path, { throwIfNoEntry: false });
  if (!facts?.isDirectory()) return facts ? [path] : [];
  const entries = readdirSync(path, { withFileTypes: true, recursive: true });
  return entries
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name))
    .sort();
}
