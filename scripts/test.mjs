import './build/checkNode.mjs';

import { rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

import { buildWebApp } from './build/buildWebApp.mjs';
import { expo } from './build/expo.mjs';
import { installPackages } from './build/installPackages.mjs';
import { run } from './build/run.mjs';

process.chdir(dirname(dirname(fileURLToPath(import.meta.url))));
await installPackages({ withTools: true });

// Journeys happen in real time, and go before everything else.
const canWait = true;
const node = (...args) => run(process.execPath, args, { canWait });
const script = (name) =>
  run('npm', ['run', '--silent', name], { shell: process.platform === 'win32', canWait });

/** The gallery is one more screen behind the same first load: one build serves all journeys. */
const builtApp = 'dist/gallery';
const browserBuild = () => buildWebApp({ withGallery: true });

/** Both at once: they share most of the work. */
async function phoneBundles() {
  const folder = join(tmpdir(), `velora-phones-${process.pid}`);
  const platforms = ['--platform', 'android', '--platform', 'ios'];
  const result = await expo(['export', ...platforms, '--no-minify', '--output-dir', folder]);
  rmSync(folder, { recursive: true, force: true });
  return result;
}

/** All journeys begin with the same browser and with copies of the same data. */
async function journeys() {
  const { require: load } = await import('tsx/cjs/api');
  const { findBrowser } = load('../e2e/support/findBrowser.ts', import.meta.url);
  const { seedData } = load('../e2e/support/seedData.ts', import.meta.url);
  try {
    await findBrowser();
    process.env.SEEDED_DATA = await seedData();
    process.env.WEB_DIR = builtApp;
    // The other lanes want the processors as well: what takes longer then isn't lost.
    process.env.PATIENCE ??= '60';
  } catch (error) {
    return { code: 1, output: String(error.stack) };
  }

  return run(process.execPath, ['--import', 'tsx', 'scripts/journeys.mjs']);
}

/** Everything a change must pass. The lanes run side by side, the steps of a lane one after the other. */
const lanes = [
  {
    types: () => script('check:types'),
    lint: () => script('check:lint'),
    format: () => script('check:format'),
    'import rules': () => script('check:imports'),
    'package versions': () => expo(['install', '--check']),
    'native projects': () => node('scripts/nativeProjects.mjs'),
    'phone bundles': phoneBundles,
  },
  { 'unit tests': () => node('node_modules/jest/bin/jest.js', '--ci', '--maxWorkers=4') },
  {
    'browser build': browserBuild,
    'size of the first load': () => node('scripts/size.mjs', builtApp),
    journeys,
  },
];

/** Test runners say how many passed and failed; any other step counts as one. */
function count({ code, output }) {
  const last = (pattern) => Number([...output.matchAll(pattern)].at(-1)?.[1] ?? 0);
  const passed = last(/^Tests:.*?(\d+) passed/gm) + last(/^ℹ pass (\d+)/gm);
  const failed = last(/^Tests:.*?(\d+) failed/gm) + last(/^ℹ fail (\d+)/gm);
  if (code === 0) return { passed: passed || 1, failed: 0 };
  return { passed, failed: failed || 1 };
}

const total = { passed: 0, failed: 0 };

async function runLane(steps) {
  for (const [name, step] of Object.entries(steps)) {
    const start = performance.now();
    const result = await step();
    const seconds = Math.round((performance.now() - start) / 1000);
    const { passed, failed } = count(result);
    total.passed += passed;
    total.failed += failed;
    console.log(`${result.code === 0 ? '✓' : '✗'} ${name} (${seconds} s)`);
    if (result.code === 0) continue;
    console.log(result.output.trimEnd());
    // What comes next in this lane may stand on it.
    if (step === browserBuild) return;
  }
}

await Promise.all(lanes.map(runLane));
console.log(`${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed === 0 ? 0 : 1;
