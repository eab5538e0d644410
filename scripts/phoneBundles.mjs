// Bundles the code of both phones and compiles it with Hermes: node scripts/phoneBundles.mjs
import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { expo } from './build/expo.mjs';
import { run } from './build/run.mjs';

const phones = ['android', 'ios'];
const hermesFolders = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' };
const hermes = join('node_modules/hermes-compiler/hermesc', hermesFolders[process.platform], 'hermesc');

const folder = mkdtempSync(join(tmpdir(), 'velora-phones-'));

/** Each Metro worker starts with a cold JIT: beside other tests, eight of them take half as much time again. */
const metroWorkers = ['--max-workers', '2'];

async function bundle() {
  const platforms = phones.flatMap((phone) => ['--platform', phone]);
  const options = ['--no-minify', '--no-bytecode', ...metroWorkers, '--output-dir', folder];
  const result = await expo(['export', ...platforms, ...options]);
  if (result.code !== 0) throw new Error(result.output);
}

/** Without optimisations: they take ten times as long, and find no further errors. */
async function readAs(phone) {
  const scripts = join(folder, '_expo/static/js', phone);
  const [script] = readdirSync(scripts).map((name) => join(scripts, name));
  const result = await run(hermes, ['-O0', '-w', '-emit-binary', '-out', `${script}.hbc`, script]);
  if (result.code !== 0) throw new Error(`${phone}: ${result.output}`);
}

try {
  await bundle();
  await Promise.all(phones.map(readAs));
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
} finally {
  rmSync(folder, { recursive: true, force: true });
}
