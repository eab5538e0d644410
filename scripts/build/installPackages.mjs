import { existsSync, readFileSync } from 'node:fs';

import { run } from './run.mjs';

/** Installs the packages when what lies in node_modules isn't what the lock file asks for. */
export async function installPackages() {
  if (isComplete()) return;
  console.log('Installing packages…');
  // "ci" deletes everything first, which a few changed packages don't deserve.
  const command = existsSync('node_modules') ? 'install' : 'ci';
  const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm';
  const { code } = await run(npm, [command, '--no-audit', '--no-fund', '--loglevel=error'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (code !== 0) {
    console.error('The packages could not be installed.');
    process.exit(1);
  }
}

function isComplete() {
  const installed = packagesOf('node_modules/.package-lock.json');
  return Object.entries(packagesOf('package-lock.json')).every(
    ([path, { version, optional }]) => path === '' || optional || installed[path]?.version === version,
  );
}

function packagesOf(lockFile) {
  return existsSync(lockFile) ? JSON.parse(readFileSync(lockFile, 'utf8')).packages : {};
}
