import './build/checkNode.mjs';

import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';

import { buildWebApp } from './build/buildWebApp.mjs';
import { installPackages } from './build/installPackages.mjs';

process.chdir(dirname(dirname(fileURLToPath(import.meta.url))));

await installPackages();
if (process.argv.includes('--dev')) {
  const { startFastRefresh } = await import('./build/startFastRefresh.mjs');
  await startFastRefresh();
} else {
  const { code, output } = await buildWebApp();
  if (code !== 0) {
    console.error(`${output}\nThe app could not be built.`);
    process.exit(1);
  }
}

// Lets Node.js read the server's TypeScript.
await import('tsx');
await import('../local-server/main.ts');
