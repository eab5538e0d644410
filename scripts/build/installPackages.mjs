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
  const isWhole = isUndamaged();
  if (isWhole && isComplete(withTools)) return;
  console.log(withTools ? 'Installing packages and tools…' : 'Installing packages…');
  // "ci" deletes everything first, which a few changed packages don't deserve.
  if (isWhole && (await install('install', withTools))) return;
  // Without a network, it would leave nothing to start the app with.
  if ((!isWhole || (await isOnline())) && (await install('ci', withTools))) return;
  console.error('The packages could not be installed.');
  process.exit(1);
}

async function install(command, withTools) {
  if (command === 'install') writeFileSync(unfinished, '');
  // Tools that are there already stay.
  const tools = withTools || (command === 'install' && hasTools()) ? [] : ['--omit=dev'];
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
    // Asked to end, npm takes back what it has done, for half a minute: from under a start that follows at once.
    killSignal: 'SIGKILL',
  });
  for (const signal of endings) process.off(signal, end);
  // An installation that fails is taken back by npm itself.
  rmSync(unfinished, { force: true });
  return code === 0;
}

const isOnline = async () => (await npm(['ping', '--fetch-retries=0'])).code === 0;

const isWindows = process.platform === 'win32';
const npm = (args, options) => run(isWindows ? 'npm.cmd' : 'npm', args, { shell: isWindows, ...options });

const endings = ['SIGINT', 'SIGTERM', 'SIGHUP'];

/** Writing 60,000 small files, Linux has the threads wait for each other: one alone is done in three quarters of the time. */
const env = process.platform === 'linux' ? { ...process.env, UV_THREADPOOL_SIZE: '1' } : process.env;

const packagesOf = (lockFile) => JSON.parse(readFileSync(lockFile, 'utf8')).packages;

/** Whoever has lost a package may have lost files of any other. */
function isUndamaged() {
  try {
    const paths = Object.keys(packagesOf(installed));
    return !existsSync(unfinished) && paths.every((path) => existsSync(`${path}/package.json`));
  } catch {
    // The list comes last: there is none, or half of one.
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

const hasTools = () => Object.values(packagesOf(installed)).some(({ dev }) => dev);
