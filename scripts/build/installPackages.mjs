import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';

import { run } from './run.mjs';

const installed = 'node_modules/.package-lock.json';
/** A marker that exists during an installation. Whoever finds it knows that the last one was interrupted. */
const unfinished = 'node_modules/.unfinished';

/**
 * Installs the packages when what lies in node_modules isn't what the lock file asks for. The tools for checks and
 * tests come with the first command that wants them.
 */
export async function installPackages({ withTools = false } = {}) {
  const isWhole = isUndamaged();
  if (isWhole && isComplete(withTools)) return;
  console.log(withTools ? 'Installing packages and tools…' : 'Installing packages…');
  // Tries `npm install` first: `npm ci` deletes node_modules, which takes longer than updating a few packages.
  if (isWhole && (await install('install', withTools))) return;
  // Without a network, `npm ci` would delete packages that still work.
  if ((!isWhole || (await isOnline())) && (await install('ci', withTools))) return;
  console.error('The packages could not be installed.');
  process.exit(1);
}

async function install(command, withTools) {
  if (command === 'install') writeFileSync(unfinished, '');
  // Tools that are there already stay, also where `npm ci` brings everything anew.
  const tools = withTools || hasTools() ? [] : ['--omit=dev'];
  const options = ['--prefer-offline', '--no-audit', '--no-fund', '--loglevel=error', ...tools];
  const ending = new AbortController();
  const end = () => {
    ending.abort();
    process.exit(1);
  };
  for (const signal of endings) process.on(signal, end);
  const { code } = await npm([command, ...options], {
    env,
    stdio: 'inherit',
    signal: ending.signal,
    // On SIGTERM npm rolls back for half a minute, which would delete packages from under the next start.
    killSignal: 'SIGKILL',
  });
  for (const signal of endings) process.off(signal, end);
  // The marker is also removed after a failure, because npm has then rolled the installation back.
  rmSync(unfinished, { force: true });
  return code === 0;
}

const isOnline = async () => (await npm(['ping', '--fetch-retries=0'])).code === 0;

const isWindows = process.platform === 'win32';
const npm = (args, options) => run(isWindows ? 'npm.cmd' : 'npm', args, { shell: isWindows, ...options });

const endings = ['SIGINT', 'SIGTERM', 'SIGHUP'];

/**
 * On Linux one file system thread writes the 60,000 small files faster than four, which wait for each other's locks.
 */
const env = process.platform === 'linux' ? { ...process.env, UV_THREADPOOL_SIZE: '1' } : process.env;

const packagesOf = (lockFile) => JSON.parse(readFileSync(lockFile, 'utf8')).packages;

/** Checks every package for its package.json: damage is rarely limited to one. */
function isUndamaged() {
  try {
    const paths = Object.keys(packagesOf(installed));
    return !existsSync(unfinished) && paths.every((path) => existsSync(`${path}/package.json`));
  } catch {
    // npm writes the list of installed packages last: after an interrupted installation it is missing or cut off.
    return false;
  }
}

function isComplete(withTools) {
  const present = packagesOf(installed);
  return Object.entries(packagesOf('package-lock.json')).every(
    ([path, { version, optional, dev }]) =>
      path === '' || optional || (dev && !withTools) || present[path]?.version === version,
  );
}

/** Whether tools for tests are installed, by their folders: the list of installed packages can be damaged. */
const hasTools = () =>
  Object.entries(packagesOf('package-lock.json')).some(([path, { dev }]) => dev && existsSync(path));
