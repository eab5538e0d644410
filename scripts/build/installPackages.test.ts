import { spawn } from 'node:child_process';
import { once } from 'node:events';
import {
  chmodSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  truncateSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, join, resolve } from 'node:path';

import { pause, until } from '../jest/until';

const installPackages = resolve('scripts/build/installPackages.mjs');

let folder: string;
const at = (name: string) => join(folder, name);
const asked = () => (existsSync(at('asked')) ? readFileSync(at('asked'), 'utf8').trim().split('\n') : []);

/** A fake npm: it records what it is asked for, then runs `answer`. */
function bringNpm(answer: string) {
  const record = 'case "$*" in ci*omit=dev*) echo ci without tools;; *) echo $1;; esac >> asked';
  writeFileSync(at('npm'), `#!/bin/sh\n${record}\n${answer}\n`);
  chmodSync(at('npm'), 0o755);
}

const begin = () =>
  spawn(
    process.execPath,
    ['-e', `import(${JSON.stringify(installPackages)}).then((it) => it.installPackages())`],
    {
      cwd: folder,
      env: { ...process.env, PATH: `${folder}${delimiter}${process.env.PATH}` },
      stdio: 'ignore',
    },
  );

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'velora-packages-'));
  const lockFile = (version: string, tools = {}) =>
    JSON.stringify({ packages: { 'node_modules/one': { version }, ...tools } });
  mkdirSync(at('node_modules/one'), { recursive: true });
  writeFileSync(at('node_modules/one/package.json'), '{}');
  writeFileSync(at('node_modules/.package-lock.json'), lockFile('1.0.0'));
  writeFileSync(at('package-lock.json'), lockFile('2.0.0', { 'node_modules/tool': { dev: true } }));
});

afterEach(() => rmSync(folder, { recursive: true }));

test('without a network, the packages that are there stay', async () => {
  bringNpm('exit 1');
  expect(await once(begin(), 'exit')).toEqual([1, null]);
  expect(await once(begin(), 'exit')).toEqual([1, null]);
  expect(asked()).toEqual(['install', 'ping', 'install', 'ping']);
});

test.each([
  ['a package is missing', () => rmSync(at('node_modules/one/package.json'))],
  ['their list is cut short', () => truncateSync(at('node_modules/.package-lock.json'), 9)],
])('where %s, all of them come anew, and the tools where there were any', async (_what, damage) => {
  bringNpm('exit 0');
  damage();
  expect(await once(begin(), 'exit')).toEqual([0, null]);
  mkdirSync(at('node_modules/tool'));
  expect(await once(begin(), 'exit')).toEqual([0, null]);
  expect(asked()).toEqual(['ci without tools', 'ci']);
});

test('no installation goes on behind the back of the next start', async () => {
  bringNpm("trap '' INT\nwhile sleep 0.1 && touch working; do :; done");
  const start = begin();
  await until(() => existsSync(at('working')));
  start.kill('SIGINT');
  await once(start, 'exit');
  await until(async () => {
    rmSync(at('working'), { force: true });
    await pause(500);
    return !existsSync(at('working'));
  });
  expect(existsSync(at('node_modules/.unfinished'))).toBe(true);
});
