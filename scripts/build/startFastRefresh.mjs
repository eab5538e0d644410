import { spawn } from 'node:child_process';

import { expoProgram, expoSettings } from './expo.mjs';
import { writeFirstTexts } from './writeFirstTexts.mjs';

const port = process.env.PORT || '4310';
const appPort = process.env.APP_PORT || '8081';

/** The app straight from its sources, on a port of its own; its requests go to the local server. */
export async function startFastRefresh() {
  writeFirstTexts();
  const app = `http://localhost:${appPort}`;
  const child = spawn(process.execPath, [expoProgram, 'start', '--port', appPort], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: {
      ...expoSettings,
      EXPO_PUBLIC_SERVER_URL: process.env.EXPO_PUBLIC_SERVER_URL ?? `http://localhost:${port}`,
    },
  });
  process.on('exit', () => child.kill());
  // It has said why on the console.
  child.on('exit', (code) => process.exit(code ?? 0));
  process.env.APP_ADDRESS = app;
}
