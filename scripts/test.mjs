import './build/checkNode.mjs';

import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';

import { buildWebApp } from './build/buildWebApp.mjs';
import { expo } from './build/expo.mjs';
import { installPackages } from './build/installPackages.mjs';
import { run } from './build/run.mjs';

process.chdir(dirname(dirname(fileURLToPath(import.meta.url))));
await installPackages({ withTools: true });

// All checks but the journeys have a lower priority (nice), because journeys wait for real time.
const canWait = true;
const node = (...args) => run(process.execPath, args, { canWait });
const script = (name) =>
  run('npm', ['run', '--silent', name], { shell: process.platform === 'win32', canWait });

const jest = ['node_modules/jest/bin/jest.js', '--ci', '--forceExit'];

/** The gallery is one more screen behind the same first load: one build serves all journeys. */
const builtApp = 'dist/gallery';
const browserBuild = () => buildWebApp({ withGallery: true });

/** All journeys begin with the same browser and with copies of the same data. */
async function prepareJourneys() {
  const { require: load } = await import('tsx/cjs/api');
  const { findBrowser } = load('../e2e/support/findBrowser.ts', import.meta.url);
  const { seedData } = load('../e2e/support/seedData.ts', import.meta.url);
  try {
    const [data] = await Promise.all([seedData(), findBrowser()]);
    return { code: 0, data };
  } catch (error) {
    return { code: 1, output: String(error.stack) };
  }
}

async function journeys() {
  const prepared = await preparation;
  if (prepared.code !== 0) return prepared;
  return run(process.execPath, ['node_modules/@playwright/test/cli.js', 'test'], {
    env: {
      // Longer timeouts, because the other lanes use the same processors.
      PATIENCE: '60',
      ...process.env,
      SEEDED_DATA: prepared.data,
    },
  });
}

// The journeys are prepared at once, because that doesn't need the build.
const preparation = prepareJourneys();

/** Everything a change must pass. The lanes run side by side, the steps of a lane one after the other. */
const lanes = [
  {
    'phone bundles': () => node('scripts/phoneBundles.mjs'),
    'native projects': () => node('scripts/nativeProjects.mjs'),
    'package versions': () => expo(['install', '--check']),
  },
  {
    types: () => script('check:types'),
    lint: () => script('check:lint'),
    format: () => script('check:format'),
    'import rules': () => script('check:imports'),
  },
  // One worker: several would each transform the same packages.
  { 'phone screens': () => node(...jest, '--maxWorkers=1', '--selectProjects', 'android') },
  {
    'browser build': browserBuild,
    'size of the first load': () => node('scripts/size.mjs', builtApp),
    'unit tests': () => run(process.execPath, [...jest, '--maxWorkers=7', '--selectProjects', 'node', 'web']),
    journeys,
  },
];

/** Test runners say how many passed and failed; any other step counts as one. */
function count({ code, output }) {
  const last = (pattern) => Number([...output.matchAll(pattern)].at(-1)?.[1] ?? 0);
  const passed = last(/^Tests:.*?(\d+) passed/gm) + last(/^ +(\d+) passed/gm);
  const failed = last(/^Tests:.*?(\d+) failed/gm) + last(/^ +(\d+) failed/gm);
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
    // Without the build, the next steps of this lane would test an old app.
    if (step === browserBuild) return;
  }
}

await Promise.all(lanes.map(runLane));
console.log(`${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed === 0 ? 0 : 1;
