import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';

import { run } from './run.mjs';

const installed = 'node_modules/.package-lock.json';
/** Lies there while packages are installed: who finds it was cut short, and half a package looks like a whole one. */
const unfinished = 'node_modules/.unfinished';

/**
 * Installs the packages when what lies in node_modules isn't what the lock file asks for. The tools for checks and
 * tests come with the first command that wants them.
 */
export async function installPackages({ withTools = false } = {}) {
  const isWhole = existsSync(installed) && !existsSync(unfinished);
  if (isWhole && isComplete(withTools)) return;
  console.log(withTools ? 'Installing packages and tools…' : 'Installing packages…');
  // "ci" deletes everything first, which a few changed packages don't deserve.
  const isInstalled = (isWhole && (await install('install', withTools))) || (await install('ci', withTools));
  if (isInstalled) return;
  console.error('The packages could not be installed.');
  process.exit(1);
}

async function install(command, withTools) {
  if (command === 'install') writeFileSync(unfinished, '');
  // Tools that are there already stay.
  const tools = withTools || (command === 'install' && hasTools()) ? [] : ['--omit=dev'];
  const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm';
  const options = ['--prefer-offline', '--no-audit', '--no-fund', '--loglevel=error', ...tools];
  const { code } = await run(npm, [command, ...options], {
    env,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (code === 0) rmSync(unfinished, { force: true });
  return code === 0;
}

/** Writing 60,000 small files, Linux has the threads wait for each other: one alone is done in three quarters of the time. */
const env = process.platform === 'linux' ? { ...process.env, UV_THREADPOOL_SIZE: '1' } : process.env;

const packagesOf = (lockFile) => JSON.parse(readFileSync(lockFile, 'utf8')).packages;

function isComplete(withTools) {
  const present = packagesOf(installed);
  return Object.entries(packagesOf('package-lock.json')).every(
    ([path, { version, optional, dev }]) =>
      path === '' || optional || (dev && !withTools) || present[path]?.version === version,
  );
}

const hasTools = () => Object.values(packagesOf(installed)).some(({ dev }) => dev);
