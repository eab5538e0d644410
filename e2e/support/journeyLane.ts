import { mkdirSync } from 'node:fs';
import { basename, join, resolve } from 'node:path';

import { closeBrowser } from './browser';
import { journeysEnd } from './journey';

const { JOURNEY_FILES = '', TAKEN_FILES = '' } = process.env;

/** Whoever makes the folder has the file. */
function take(file: string): boolean {
  try {
    mkdirSync(join(TAKEN_FILES, basename(file)));
    return true;
  } catch {
    return false;
  }
}

/** One of several processes that share the files: loading the tools and the browser for each file takes long. */
async function runFiles() {
  for (const file of JOURNEY_FILES.split(' ')) {
    if (!take(file)) continue;
    require(resolve(file));
    await journeysEnd();
  }
  // The test runner takes the end of the first file for the end of all.
  await closeBrowser();
}

void runFiles();
