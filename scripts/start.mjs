import './build/checkNode.mjs';
import './build/readSettings.mjs';

import { createRequire } from 'node:module';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';

import { needWebApp } from './build/buildWebApp.mjs';
import { installPackages } from './build/installPackages.mjs';
import { networkHost } from './build/networkHost.mjs';

process.chdir(dirname(dirname(fileURLToPath(import.meta.url))));

await installPackages();

async function startDevelopment() {
  const { startFastRefresh } = await import('./build/startFastRefresh.mjs');
  await startFastRefresh();
}

// A real site's app has a folder of its own: commands that don't read its settings would replace it in dist/web.
const webDir = process.env.EXPO_PUBLIC_CLOUD_PROJECT ? 'dist/site' : 'dist/web';
process.env.WEB_DIR ||= webDir;
const building = process.argv.includes('--dev') ? startDevelopment() : needWebApp(webDir);

// Lets Node.js read the server's TypeScript.
await import('tsx');
const { startServer } = createRequire(import.meta.url)('../local-server/startServer.ts');
await startServer(building, networkHost);
